/*
 * Lays out a chapter's levels and builds the tile for each. Add computes every position once with
 * Place, then uses them for both the pencil line and the tiles, so the line runs through the
 * tiles. Tile builds what all levels have in common and leaves the rest to Ordinary or Special,
 * which return the component that controls the level. Level numbers start at 1, while places and
 * missions are indexed from 0.
 */
using Content.Episodes;
using Content.Pictures;

namespace Content.Menus;

/// <summary>One chapter's page: its levels along a pencil line that runs like a snake.</summary>
static class LevelPage
{
    const int InARow = 5,
        LettersInALine = 18;

    /// The y position of a locked level's price: below its number, above its name.
    const float Price = -51;

    /// <summary>
    /// Five columns lie up to 2 * 236 = 472 either side of the middle.
    /// </summary>
    const float Across = 236,
        Down = 206,
        FirstRow = 196;

    public static void Add(SceneObject page, Chapter chapter, LevelSelectionScreen screen, EpisodeManager locks, SceneObject stars)
    {
        page.Heading(chapter.Name, 76, -170, 344, 800, 110, Tone.Plum).Left().Wraps = false;
        page.Note($"Chapter {ChapterLooks.Place(chapter.Number)}", 36, 400, 340, 220, 50).Align = TextAlign.Right;
        page.Sign("Trailer", "play", Tone.Sky, 574, 346, 66, Key.T, Call.To(locks, l => l.ViewEpisodeTrailer()));

        var places = chapter.Missions.Select((_, place) => Place(place, chapter.Missions.Length)).ToArray();
        // Added before the tiles so that it is drawn behind them.
        page.Whole("Line").Add(new PencilLine { Through = places });
        var tiles = page.Whole("Levels");
        foreach (var (index, place) in places.Index())
            Tile(tiles, chapter, index + 1, place, screen, stars);
        // A single row leaves the lower part of the page empty, and the plan goes there.
        if (places.Length <= InARow)
            AddPlan(tiles, chapter);

        var bar = page.Bar("Progress", -20, -372, 1080, 38);
        // Unlike on the tab, the progress component also gets a bar, so it fills that as well as
        // writing the text.
        bar.Object.Word("", Tone.Plum, 28, 0, 1, 300, 38).Object.Add(new ChapterProgress { Chapter = chapter.Number, Bar = bar });
        page.Show("Goal", ChapterLooks.Of(chapter.Number).Picture, 556, -356, 116, 116);
    }

    /// <summary>
    /// Odd rows run backwards, which puts each row's first level straight below the previous row's
    /// last. With 12 levels, place 4 is at (492, 188) and place 5 at (492, -18). A chapter with
    /// fewer than five levels is centred by its own count: three stand at x -216, 20 and 256. Two
    /// rows start 50 lower and are spaced 1.3 times as far apart. The 8 up or down makes the line
    /// wavy. A fourth row would land near -422, below the progress bar at -372.
    /// </summary>
    static Vector2 Place(int place, int of)
    {
        var (row, column) = Math.DivRem(place, InARow);
        var x = ((row % 2 == 0 ? column : InARow - 1 - column) - (Math.Min(of, InARow) - 1) / 2f) * Across;
        var pitch = of > 2 * InARow ? Down : Down * 1.3f;
        return new(x + 20, FirstRow - (of > 2 * InARow || of <= InARow ? 0 : 50) - row * pitch + (column % 2 == 0 ? -8 : 8));
    }

    /// <summary>Fills the space on a short chapter's page with what its newest level is about.</summary>
    static void AddPlan(SceneObject page, Chapter chapter)
    {
        page.Showpiece(ChapterLooks.Of(chapter.Number).Picture, -400, -140, 320, 300, ChapterLooks.Of(chapter.Number).Tone);
        page.Word("The plan", Tone.Tomato, 46, 30, -20, 480, 60).Left();
        var plan = page.Text("", 36, 60, -180, 540, 240).Left();
        plan.Height = 0;
        // The label above starts empty; this component is told which chapter's objective belongs
        // in it.
        plan.Object.Add(new NextObjective { Chapter = chapter.Number });
        page.Show("She", Snapshots.Peering.Sticker(0.016f), 490, -110, 420, 420);
    }

    static void Tile(SceneObject tiles, Chapter chapter, int number, Vector2 at, LevelSelectionScreen screen, SceneObject stars)
    {
        var mission = chapter.Missions[number - 1];
        // An area without size that marks the level's spot. The lock, star and number go on the
        // button, but the name and the price buttons go here, apart from the button that LevelFace
        // makes unusable while the level is locked.
        var place = tiles.Area($"Level {number}", at.X, at.Y, 0, 0);
        var button = place.Press(mission.Name, Tone.Honey, 0, 0, 132, 112, Key.None, Call.To(screen, s => s.SelectLevelIndex(number)));
        // Otherwise the click that opened the chapter could start a level as well.
        button.MustBeSeen = true;
        var face = button.Object;
        var digit = face.Word(number.ToString(), Tone.Honey, 64, 0, 4, 110, 90);
        place.Add(
            new LevelFace
            {
                Chapter = chapter.Number,
                Level = number,
                Button = button,
                Number = digit,
            }
        );
        // A name of 18 letters stays on one line, and one of 19 wraps. The wrapped label is twice
        // as high but 16 lower, so its top edge hardly moves (-84 instead of -86) and stays below
        // the price, which ends at -74.
        var isLong = mission.Name.Length > LettersInALine;
        var name = place.Text(mission.Name, 26, 0, isLong ? -120 : -104, Across - 10, isLong ? 72 : 36);
        name.Wraps = isLong;
        var won = face.Show("Won", Stickers.Star, 54, -42, 66, 66).Object;
        place.Add(
            new ButtonLocStateManagement
            {
                index_ = number,
                unlockedState = won,
                label = name,
            }
        );

        // Both kinds share the LevelTile fields filled in below, so that code needn't know which
        // one it has.
        LevelTile tile = mission.IsSpecial ? Special(place, face, number) : Ordinary(place, stars);
        tile.index_ = number;
        tile.epIndex = chapter.Number;
        tile.lockOverlay = face.Show("Lock", Stickers.Lock, 50, -34, 70, 70).Object;
        tile.selection = face.Area("Newest", 0, 0, 132, 112);
        tile.selection.Area("Key", 58, 56, KeyCap.WidthOf(Key.Enter.Cap(), 36), 36).Add<KeyCap>();
        var child = tile.selection.Show("Child", null, -82, 20, 124, 124).Object;
        child.Add(new ByCharacter { Pictures = [.. Snapshots.Faces.Select(f => f.Sticker())] });
        child.Add(new Bobs { By = 5, TimesASecond = 0.83f });

        // The operation is given by name because the tile can be of either kind. Renaming the
        // method therefore has to cover both, although nameof mentions only LevelScreen.
        var watch = new Call { Target = tile, Operation = nameof(LevelScreen.WatchRadToUnlockLevel) };
        var ads = place.AdButton("", 0, Price, 150, 46, Key.None, watch);
        // The button was made with an empty text, so it gets a telling object name here.
        ads.Object.Name = $"Open level {number}";
        ads.Label.Size = 34;
        tile.unlockByRads = ads.Offers("LevelUnlock").Object;
        tile.unlockByRadsCountText = ads.Label;
    }

    /// <summary>
    /// Adds the price in stars, at the same spot and size as the ad button that Tile makes. The
    /// component comes first because the button's call needs it as a target.
    /// </summary>
    static LevelScreen Ordinary(SceneObject place, SceneObject stars)
    {
        var level = place.Add(new LevelScreen { starsEffect = stars });
        var buy = place.PriceButton("", Stickers.Star, 0, 0, Price, 150, 46, Key.None, Call.To(level, l => l.UnlockByStars()));
        buy.Object.Name = "Open with stars";
        buy.Label.Size = 34;
        level.unlockByStarsBtn = buy.Object;
        level.unlockByStarsPrice = buy.Label;
        return level;
    }

    /// <summary>
    /// Has no star price: the level hides in an egg and is opened with ads. The nest has no picture
    /// to hatch, so the gift is a separate object in the same corner, handed to the component.
    /// </summary>
    static SpecialLevelScreen Special(SceneObject place, SceneObject face, int number)
    {
        CareerScene.AddEgg(face.Area("Nest", -62, 44, 0, 0), number, CurrentScreen.LevelScreen, 80);
        return place.Add(new SpecialLevelScreen { hiddenObj = face.Show("Secret", Stickers.Gift, -62, 54, 56, 56).Object });
    }
}
