using Content.Widgets;

namespace Content.Scenes;

/// <summary>Lists the levels that can be played; it stands in for the menus.</summary>
static class LevelList
{
    const int Columns = 2;
    const float CardWidth = 700, CardHeight = 150, Gap = 36;

    static readonly Tone[] tones = [Tone.Mint, Tone.Tomato, Tone.Sky, Tone.Plum];

    [Scene("Menu")]
    [Scene("LevelSelectionScreen")]
    static IEnumerable<SceneObject> Page()
    {
        var sheet = Sheets.Sheet("Levels");
        Backdrop.Add(sheet);
        sheet.Heading("What will it be today?", 96, 0, 440, 1500, 140);

        var levels = Playable().ToList();
        var height = (levels.Count + Columns - 1) / Columns * (CardHeight + Gap) + Gap;
        var page = sheet.Panel("Page", 0, -70, 1600, 820, holes: true);
        var window = page.Area("Window", 20, 0, 1520, 780);
        var cards = window.Area("Cards", 0, 0, 1500, MathF.Max(780, height));
        window.Add<ScrollView>(s => s.Inside = cards);
        for (var i = 0; i < levels.Count; i++) Card(cards, i, levels[i]);

        var settings = Screens.SettingsPage.Add(sheet);
        sheet.Sign("Settings", "gear", Tone.Plum, 874, 460, 92, Key.O, Call.Switch(settings, true)).Object.Keeps(1, 1);
        var back = Screens.BackKey.For(MenuStates.MAIN_MENU, (MenuStates.MAIN_MENU, MenuStates.MAIN_MENU, null), (MenuStates.SETTINGS, MenuStates.MAIN_MENU, settings));
        return [.. Lasting.Things(), back, sheet];
    }

    static void Card(SceneObject cards, int place, (EpisodeMeta Episode, int Level, LevelsList Record) entry)
    {
        float x = (place % Columns - (Columns - 1) / 2f) * (CardWidth + Gap), y = Gap + CardHeight / 2 + place / Columns * (CardHeight + Gap);
        var tone = tones[(entry.Episode.epNum - 1) % tones.Length];
        var button = cards.Press(entry.Record.name, tone, x, 0, CardWidth, CardHeight, Key.None);
        var rect = button.Get<Rect>()!;
        rect.AnchorMin = rect.AnchorMax = new(0.5f, 1);
        rect.AnchoredPosition = new(x, -y);
        button.Object.Word(entry.Level.ToString(), tone, 80, -CardWidth / 2 + 80, 0, 110, 120);
        Left(button.Object.Word(entry.Record.name, tone, 52, 60, 22, CardWidth - 200, 70));
        Left(button.Object.Word(entry.Episode.epName, tone, 32, 60, -34, CardWidth - 200, 50));
        var level = button.Object.Add<LevelButton>(b => (b.episode, b.level) = (entry.Episode.epNum, entry.Level));
        button.OnClick = new(Call.To(level, l => l.Play()));

        static void Left(Label label) => label.Align = TextAlign.Left;
    }

    static IEnumerable<(EpisodeMeta, int, LevelsList)> Playable() =>
        from episode in Episodes.EpisodeRecords.All
        from level in episode.epLevels.Select((record, i) => (Number: i + 1, Record: record))
        where !level.Record.isFromDLC && level.Record.levelNames.Count > 0
        select (episode, level.Number, level.Record);
}
