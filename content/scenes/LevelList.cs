namespace Content.Scenes;

/// <summary>Lists the levels that can be played; it stands in for the menus.</summary>
static class LevelList
{
    const float RowHeight = 110;

    [Scene("Menu")]
    [Scene("LevelSelectionScreen")]
    static IEnumerable<SceneObject> Page()
    {
        var sheet = Sheets.Sheet("Levels");
        sheet.Cover("Wall", "2FB3A3");
        sheet.Text("Dame Vorla", 110, 0, 440, 1200, 150);
        var levels = Playable().ToList();
        var window = sheet.Panel("Page", 0, -70, 1500, 820);
        var rows = window.Area("Rows", 0, 0, 1440, Math.Max(800, levels.Count * RowHeight + 20));
        window.Add<ScrollView>(s => s.Inside = rows);
        for (var i = 0; i < levels.Count; i++) Row(rows, i, levels[i]);
        return [.. Lasting.Things(), sheet];
    }

    static void Row(SceneObject rows, int place, (EpisodeMeta Episode, int Level, LevelsList Record) entry)
    {
        var button = rows.Button(entry.Record.name, 0, 0, 1380, RowHeight - 12);
        var rect = button.Get<Rect>()!;
        rect.AnchorMin = rect.AnchorMax = new(0.5f, 1);
        rect.AnchoredPosition = new(0, -(place + 0.5f) * RowHeight - 10);
        button.Object.Text($"{entry.Episode.epName} {entry.Level}", 34, -480, 0, 380, 80).Align = TextAlign.Left;
        var level = button.Object.Add<LevelButton>(b => (b.episode, b.level) = (entry.Episode.epNum, entry.Level));
        button.OnClick = new(Call.To(level, l => l.Play()));
    }

    static IEnumerable<(EpisodeMeta, int, LevelsList)> Playable() =>
        from episode in Episodes.EpisodeRecords.All
        from level in episode.epLevels.Select((record, i) => (Number: i + 1, Record: record))
        where !level.Record.isFromDLC && level.Record.levelNames.Count > 0
        select (episode, level.Number, level.Record);
}
