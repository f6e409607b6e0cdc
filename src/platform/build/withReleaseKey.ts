import { type ConfigPlugin, withAppBuildGradle } from 'expo/config-plugins';

const SIGNING = "apply from: new File(projectRoot, 'src/platform/build/signing.gradle')";

/** Has Gradle sign a release with the deployment's own key. */
export const withReleaseKey: ConfigPlugin = (app) =>
  withAppBuildGradle(app, (project) => {
    const { contents } = project.modResults;
    // The project may have been made before.
    if (!contents.includes(SIGNING)) project.modResults.contents = `${contents}\n${SIGNING}\n`;
    return project;
  });
