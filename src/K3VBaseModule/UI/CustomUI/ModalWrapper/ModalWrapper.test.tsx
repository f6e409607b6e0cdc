/*
 * Checks on a site that modal frames keep their content mounted when a tablet turns, and that a
 * boxed page without history closes to the start. `Note` holds its text in its own state, so a
 * remount would empty the field and show up as a lost value. The screen modes are fed through the
 * context, which stands in for turning the device.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';
import { INITIAL_MODES } from '#/K3VBaseModule/Utils/ScreenModes';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

function Note() {
  const [text, setText] = useState('');
  return <TextInput aria-label="Note" value={text} onChangeText={setText} />;
}

it.each([
  ['a modal screen', false],
  ['a page that wide layouts show in a box', true],
])('on a site, %s keeps what was typed when the tablet is turned', async (_, isPage) => {
  const app = await startApp({ kind: 'site' });
  // `ModalWrapper` asks `isWeb()` while its module loads, so these imports wait until `startApp`
  // has set up the site.
  const { MyResponsiveContext } = await import('../../Theme/ResponsiveContext');
  const { ModalWrapper } = await import('./ModalWrapper');
  const { withModelForTablet } = await import('./withModelForTablet');
  // Made once, outside `page`: a new component type at each drawing would remount `Note` by
  // itself.
  const PageInBox = withModelForTablet(Note);
  const route = { key: 'page', name: 'profile_modal', params: {} } as const;
  const page = (mode: 'isTabletPortraitMode' | 'isTabletLandscapeMode') => (
    <MyResponsiveContext value={{ ...INITIAL_MODES, [mode]: true }}>
      {isPage ? (
        <PageInBox navigation={inFront} route={route} />
      ) : (
        <ModalWrapper>
          <Note />
        </ModalWrapper>
      )}
    </MyResponsiveContext>
  );
  const screen = await drawInApp(app, page('isTabletPortraitMode'));
  screen.fireEvent.changeText(screen.getByLabelText('Note'), 'No nuts');
  // Turns to landscape and back, so both changes of layout are tested.
  for (const mode of ['isTabletLandscapeMode', 'isTabletPortraitMode'] as const) {
    screen.rerender(page(mode));
    await screen.act(() => app.pass(1000));
    expect(screen.getByLabelText('Note').props.value).toBe('No nuts');
  }
});

it('on a site, a page in a box that a link has opened in a new tab closes to the start', async () => {
  const app = await startApp({ kind: 'site' });
  const { MyResponsiveContext } = await import('../../Theme/ResponsiveContext');
  const { withModelForTablet } = await import('./withModelForTablet');
  const PageInBox = withModelForTablet(Note);
  const route = { key: 'page', name: 'profile_modal', params: {} } as const;
  const screen = await drawInApp(
    app,
    <MyResponsiveContext value={{ ...INITIAL_MODES, isTabletLandscapeMode: true }}>
      <PageInBox navigation={{ ...inFront, canGoBack: () => false }} route={route} />
    </MyResponsiveContext>,
  );
  // The backdrop comes before the box in the tree, so the first element that takes a release is
  // the backdrop.
  const [besideIt] = screen.root.findAll(({ props }) => 'onResponderRelease' in props);
  besideIt?.props.onResponderRelease();
  expect(app.opened()).toBe('= home_screen');
});
