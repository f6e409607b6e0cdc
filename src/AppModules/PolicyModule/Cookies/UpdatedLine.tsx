import { COUNTRY_ID } from '#/K3VBaseModule/Config/CountryConfig';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';

interface UpdatedLineProps {
  readonly label: string;
  readonly updatedAt?: string;
}

/** The day of the policy's last change, as the country writes it. */
export function UpdatedLine({ label, updatedAt }: UpdatedLineProps) {
  const styles = useStyles();
  const isUS = Number(useAppSelector(selectCountryId)) === COUNTRY_ID.US;
  if (!updatedAt) return null;
  const day = readTime(updatedAt, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS);
  return (
    <K3VText style={styles.line}>
      {label} <K3VText style={styles.day}>{day.format(isUS ? 'MM/DD/YYYY' : 'DD/MM/YYYY')}</K3VText>
    </K3VText>
  );
}

const useStyles = makeStyles((colors) => ({
  line: { ...typography('REGULAR', 14), color: colors.textMain, textAlign: 'right' },
  day: typography('BOLD', 14),
}));
