/*
 * Builds the scene shown when a level is over, won or lost. It reads the outcome, chapter and
 * level from Constant, which must be set before the scene loads. The outcome picks the backdrop
 * and the heading, and a win adds a button for the following level if that one has content.
 * Buttons act through small components, LevelButton or BackToLevels, placed on the button's own
 * object.
 */
namespace Content.Scenes;

/// <summary>Won or lost, and what comes next; it stands in for the end screens.</summary>
static class LevelEnd
{
    [Scene("LevelCompleteFail")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("End");
        Backdrop.Add(sheet, isNight: !Constant.IS_LEVEL_COMPLETE);
        var panel = sheet.Panel("Panel", 0, 0, 1200, 620);
        panel.Heading(Constant.IS_LEVEL_COMPLETE ? "You did it!" : "Caught red-handed!", 110, 0, 160, 1100, 160);
        Start("Again", -370, Constant.CurrLevel);
        if (Constant.IS_LEVEL_COMPLETE && IsBuilt(Constant.CurrLevel + 1)) Start("Next", 370, Constant.CurrLevel + 1);

        var menu = panel.Button("Levels", 0, -150, 340, 130);
        menu.OnClick = new(Call.To(menu.Object.Add<BackToLevels>(), b => b.Go()));
        return [.. Lasting.Things(), sheet];

        void Start(string text, float x, int level)
        {
            var button = panel.Button(text, x, -150, 340, 130);
            var starts = button.Object.Add<LevelButton>(b => (b.episode, b.level) = (Constant.currentEpisode, level));
            button.OnClick = new(Call.To(starts, b => b.Play()));
        }
    }

    /// <summary>
    /// Levels count from 1 and the list from 0: with 8 levels, level 8 reads levels[7], and level 9
    /// fails the count test before anything is indexed.
    /// </summary>
    static bool IsBuilt(int level) =>
        EpisodeMetaManager.instance is { } episodes && episodes.GetLevels(Constant.currentEpisode) is { } levels
        && level <= levels.Count && levels[level - 1].levelNames.Count > 0;

    class BackToLevels : Component
    {
        public void Go() => SceneNames.Menu.Load();
    }
}
