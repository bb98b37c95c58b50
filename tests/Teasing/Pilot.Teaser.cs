namespace Tests;

/// <summary>How the pilot teases the teacher in her chair.</summary>
public sealed partial class Pilot
{
    public static TeaserModeUIController Teaser => World.Find<TeaserModeUIController>()!;

    public static string Reaction => Teaser.teaserAnimationController.teacherAnimator.State();

    /// <summary>Starts the teaser mode as a returning player, just after she has greeted him.</summary>
    /// <param name="remembers">Writes the saved data that earlier games would have left behind.</param>
    public static Pilot Teases(Action? remembers = null, int seed = 1)
    {
        var pilot = Starts(() => [], seed);
        PreferenceManager.SetIsGamePlayedFirstTime(0);
        PreferenceManager.SetTeaserModeFirstEntry(0);
        remembers?.Invoke();
        SceneNames.GamePlayTeaserMode.Load();
        return pilot.Waits(seconds: 4).BeginsFilm();
    }

    /// <summary>The five steps of his first visit.</summary>
    public Pilot LearnsToTease() =>
        Sees("belly")
            .Waits(1f)
            .Shows()
            .Presses("Belly")
            .Shows()
            .Sees("nose")
            .Shows()
            .Presses("Nose")
            .Shows()
            .Sees("flick")
            .Waits(0.8f)
            .Shows()
            .Flicks(-1, 60)
            .Shows()
            .Sees("Take the chalk")
            .Shows()
            .Presses("Chalk")
            .Shows()
            .Presses("Throw")
            .WaitsUntil(() => Reaction == "ChalkOnFace", within: 1);

    /// <summary>Clicks on the part of her that has this tag.</summary>
    public Pilot Hits(string zone)
    {
        var part = World.WithTag(zone)!;
        var aim = zone == Constant.TAG.FACE ? part.Position : part.Get<Collider>()!.WorldBounds.Center;
        Hand.Drag(SeenAt(aim), SeenAt(aim), 0);
        return Finishes();
    }

    /// <summary>Drags the mouse from beside her head, `pixels` to the right in each of three steps.</summary>
    /// <param name="from">Which side of her head to start from: -1 for the left of the picture, 1 for the right.</param>
    public Pilot Flicks(int from, float pixels)
    {
        var start = SeenAt(new(from * 0.55f, 1.45f, 0));
        Hand.Drag(start, start + new Vector2(pixels * 3, 0), 3);
        return Finishes();
    }

    public Pilot WaitsForHer() => WaitsUntil(() => !TeaserModeUIController.isItemApplying);
}
