using System.Globalization;
using Content.Levels;
using Content.Pictures;
using static ItemName;

namespace Content.Services;

/// <summary>
/// The moving postcards of a chapter whose films are downloaded with it:
/// one as its level begins, and one for each way in which it ends.
/// </summary>
static class ChapterFilms
{
    public const float Length = 2.8f;
    const float Turn = 0.92f;

    [Resource("Chapters/9/Films/Ep9Lvl1Start")]
    static Video Sunbath() => Postcard(Tone.Honey, "idle", "smug", "Not a cloud in the sky. Yet.", [EGG], isAside: true);

    [Resource("Chapters/9/Films/Ep9Lvl1Success")]
    static Video Breakfast() =>
        Postcard(
            Tone.Sky,
            Meal("Two eggs", AirRaid.Breakfast),
            Meal("Breakfast", AirRaid.GlaringBreakfast),
            "Breakfast came by air mail.",
            []
        );

    static Picture Meal(string name, Action<MeshBuilder> shape) => ModelPicture.Of(name, () => Prop(shape), 4, yaw: -10, 640);

    /// <summary>At the end of the level this screen is found by the level's number, and loads its film from the chapter's file.</summary>
    [Template("Chapters/9/Ep9Lvl1Success")]
    static SceneObject LastScreen()
    {
        var screen = new SceneObject("Last film");
        screen.Part("Screen").Add<VideoPlayer>();
        return screen.With(new LoadCinematicFromAssetBundle { cinematicType = CinematicType.Success });
    }

    /// <summary>A copy that is installed with the game, because weak machines don't load `LastScreen` from the chapter's file.</summary>
    [Template("EndCinematics/Ep9Lvl1Success")]
    static SceneObject InstalledLastScreen() => LastScreen();

    [Resource("Chapters/11/Ep11Lvl1Start")]
    static Video Start() => Postcard(Tone.Sky, "phone", "smug", "Her password is safe with her phone.", [GOLD_COIN], isAside: true);

    [Resource("Chapters/11/Ep11Lvl1Success")]
    static Video Success() =>
        Postcard(Tone.Honey, "idle", "fright", "Delivery for Dame Vorla!", [BOXCARTON, GIFTBOX, DRUM, BOXCARTON, RADIO, GIFTBOX]);

    [Resource("Chapters/11/Ep11Lvl1Fail")]
    static Video Fail() => Postcard(Tone.Tomato, "suspect", "laugh", "Order cancelled. Detention confirmed.", [BOOK, BOOK, BOOK, CHALK]);

    /// <param name="heap">What piles up beside her, from the bottom up.</param>
    /// <param name="isAside">True for a small postcard at the side, because the level's opening shot runs at the same time.</param>
    static Video Postcard(Tone tone, string before, string after, string says, ItemName[] heap, bool isAside = false) =>
        Postcard(tone, Of(before), Of(after), says, heap, isAside);

    static Picture Of(string pose) => Snapshots.Of("Vorla", pose, 640, yaw: -18);

    static Video Postcard(Tone tone, Picture before, Picture after, string says, ItemName[] heap, bool isAside = false) =>
        new()
        {
            Name = says,
            Length = Length,
            Stage = () =>
            {
                var sheet = Sheets.Sheet("Postcard", SheetLayer.Offer);
                if (!isAside)
                    sheet.Cover("Dark", Tone.Night);
                var place = isAside ? sheet.Area("Place", -600, -200, 0, 0).Keeps(-1, -1) : sheet.Area("Place", 0, 50, 0, 0);
                place.LocalScale = new(isAside ? 0.5f : 1.3f);
                var card = place.Area("Card", 0, 0, 0, 0);
                card.LocalAngles = new(0, 0, 2);
                card.Show("Ground", Rays.Of(says, tone.Light, tone.Lip), 0, 0, 1120, 630);
                card.Area("Frame", 0, 0, 1120, 630).Add<Photo>();
                // If nothing piles up beside her, she is in the centre.
                var (aside, size) = heap.Length > 0 ? (320, 680) : (0, 820);
                card.Show("Before", before.Sticker(0.014f), aside, 30, size, size);
                card.Show("After", after.Sticker(0.014f), aside, 30, size, size).Object.Active = false;

                var clip = string.Create(
                    CultureInfo.InvariantCulture,
                    $"0 . size 0 | .3 . size 1 back | {Turn - 0.001} Before show 1 | 0 After show 0 | {Turn} Before show 0 | {Turn} After show 1 | {Length - 0.25} . size 1 | {Length - 0.05} . size 0 in"
                );
                foreach (var (i, item) in heap.Index())
                {
                    var (row, wide) = (
                        i < 3 ? 0
                        : i < 5 ? 1
                        : 2,
                        heap.Length == 1 ? 400 : 250
                    );
                    var x = heap.Length == 1 ? -200 : -400 + (i - row * (7 - row) / 2 + row * 0.5f) * 200;
                    card.Show(
                        $"Thing{i}",
                        Resources.Get<Picture>($"ItemPictures/{item}"),
                        x,
                        heap.Length == 1 ? 20 : -160 + row * 165,
                        wide,
                        wide
                    );
                    var at = 0.4 + i * 0.13;
                    clip += string.Create(
                        CultureInfo.InvariantCulture,
                        $" | 0 Thing{i} size 0 | {at} Thing{i} size 0 | {at + 0.3} Thing{i} size 1 back"
                    );
                }
                card.Strip("Says", 0, -340, 1060, 110).Text(says, 54, 0, 0, 1000, 100);
                card.Add(new ClipPlayer { Clips = [PartsClip.Read("Postcard", clip)], PlayOnStart = "Postcard" });
                return sheet;
            },
        };

    /// <summary>A video player for a chapter's start, success or fail film; hidden until something switches it on.</summary>
    static SceneObject Player(CinematicType film)
    {
        var screen = new SceneObject($"{film} film") { Active = false };
        screen.Add(new DLCWithVideo { cinematicType = film, VPL = screen.Add(new VideoPlayer { PlaysOnWake = false }) });
        return screen;
    }

    /// <summary>
    /// Returns a level as it is stored in the chapter's file:
    /// with a video player that shows the first film once the child has sneaked in.
    /// </summary>
    public static SceneObject WithStartFilm(SceneObject template)
    {
        var level = template.Copy();
        level.Name = template.Name;
        var player = Player(CinematicType.Start);
        player.Under(level);
        level.Add(new AtLevelStart { Shows = player });
        return level;
    }

    /// <summary>Returns the last film for the scene at the end of a level. It stays hidden if the level's chapter has no films.</summary>
    public static SceneObject AtTheEnd()
    {
        var player = Player(Constant.IS_LEVEL_COMPLETE ? CinematicType.Success : CinematicType.Fail);
        player.Active =
            !Constant.isEventsBasedGame
            && DLCHandler.Instance?.GetChapterBundleName(Constant.currentEpisode) is { isVideoBaseChapter: true };
        return player;
    }
}
