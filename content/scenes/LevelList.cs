/*
 * Builds one page for two scene names: a scrolling list of chapters, each an area with its levels
 * as cards in two columns. Page turns the episode records into chapters, Chapter works out the
 * size and the places, and Card makes a button whose LevelButton starts the level. Coordinates run
 * from the centre of the parent, with y pointing up.
 */
namespace Content.Scenes;

/// <summary>Lists the levels that can be played; it stands in for the menus.</summary>
static class LevelList
{
    const int Columns = 2;
    const float Width = 1436,
        CardWidth = 700,
        CardHeight = 132,
        Gap = 36,
        Title = 66;

    static readonly Tone[] tones = [Tone.Mint, Tone.Tomato, Tone.Sky, Tone.Plum];

    [Scene("Menu")]
    [Scene("LevelSelectionScreen")]
    static IEnumerable<SceneObject> Page()
    {
        var sheet = Sheets.Sheet("Levels");
        Backdrop.Add(sheet);
        sheet.Heading("What will it be today?", 96, 0, 440, 1500, 140);

        var page = sheet.Panel("Page", 0, -70, 1600, 820, holes: true);
        var list = page.List("Chapters", 0, 0, 1500, 780, gap: 10);
        // Chapters gets one entry per episode record in the same order, with null for a chapter
        // without playable levels, so positions still match the records.
        sheet.Add(
            new DisableChapterFromRemoteConfig { Chapters = [.. Episodes.EpisodeRecords.All.Select(episode => Chapter(list, episode))] }
        );

        var settings = Screens.SettingsPage.Add(sheet);
        sheet.Sign("Settings", "gear", Tone.Plum, 874, 460, 92, Key.O, Call.Switch(settings, true)).Object.Keeps(1, 1);
        var back = Screens.BackKey.For(MenuStates.MAIN_MENU, (MenuStates.SETTINGS, MenuStates.MAIN_MENU));
        return [.. Lasting.Things(), back, sheet];
    }

    /// <summary>A chapter's name over its levels; nothing while none of them can be played.</summary>
    static SceneObject? Chapter(SceneObject list, EpisodeMeta episode)
    {
        // Index runs before Where, so a level keeps its number in the full list even when levels
        // before it are left out.
        var levels = episode.epLevels.Index().Where(l => !l.Item.isFromDLC && l.Item.levelNames.Count > 0).ToList();
        if (levels.Count == 0)
            return null;

        // Rounds up, so 5 levels need 3 rows, and the height becomes 66 + 3 * 168 = 570.
        var rows = (levels.Count + Columns - 1) / Columns;
        var height = Title + rows * (CardHeight + Gap);
        var chapter = list.Area(episode.epName, 0, 0, Width, height);
        var name = chapter.Text(episode.epName, 44, 12, (height - Title) / 2, Width, Title);
        name.Align = TextAlign.Left;
        name.Color = Tone.Plum.Face;
        foreach (var (place, (index, level)) in levels.Index())
        {
            // The columns lie at -368 and 368. The row comes from a whole-number division: at
            // height 570, places 0 and 1 get y = 153, and places 2 and 3 get -15.
            float x = (place % Columns - (Columns - 1) / 2f) * (CardWidth + Gap),
                y = height / 2 - Title - CardHeight / 2 - place / Columns * (CardHeight + Gap);
            Card(chapter, x, y, episode.epNum, index + 1, level.name);
        }
        return chapter;
    }

    static void Card(SceneObject chapter, float x, float y, int episode, int number, string name)
    {
        // Chapters count from 1, and the colours repeat after the fourth: chapter 5 is mint again.
        var tone = tones[(episode - 1) % tones.Length];
        var button = chapter.Press(name, tone, x, y, CardWidth, CardHeight, Key.None);
        button.Object.Word(number.ToString(), tone, 80, -CardWidth / 2 + 80, 0, 110, 120);
        button.Object.Word(name, tone, 52, 60, 0, CardWidth - 200, 70).Align = TextAlign.Left;
        var level = button.Object.Add(new LevelButton { episode = episode, level = number });
        button.OnClick = new(Call.To(level, l => l.Play()));
    }
}
