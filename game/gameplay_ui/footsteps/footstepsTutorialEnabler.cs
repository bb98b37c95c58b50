using Gloomhall_5;

/// <summary>A place where the player learns about footprints, once he seems lost and has been left in peace for a while.</summary>
public class footstepsTutorialEnabler : Component
{
    /// <summary>The lesson about footprints doesn't begin until no page or message has been shown for this long.</summary>
    const float SecondsOfPeace = 8;

    /// <summary>The player counts as lost after this many seconds of play without progress, without coming nearer to his goal,
    /// and without a trail.</summary>
    const float LostAfter = 40;

    /// <summary>In metres. Within `Close` of his goal, the player needs no trail; getting nearer by `Nearer` counts as progress.</summary>
    const float Close = 6,
        Nearer = 1;

    float quietFor,
        searchedFor,
        way,
        nearest;

    int step;
    SceneObject? goal;
    ItemCollection? held;

    protected override void OnStart() => Start();

    public void Start() => Object.Active = !PreferenceManager.FootstepsTutotialShown && !FootstepsGuideManager.IsTooEarly;

    /// <summary>Called when the lesson about boosters is over. That lesson may never come, so `OnStart` does the same.</summary>
    public void CallStartMethod() => Later(nameof(Start), 1);

    protected override void OnFrame()
    {
        var guide = FootstepsGuideManager.instance;
        var next = guide?.NextTarget;
        way = next.Exists() && GameManager.Instance?.player is { } player ? Vector3.Distance(player.Position, next.Position) : 0;
        // A player who takes, throws or chooses a thing isn't lost, so the count of seconds without progress begins again.
        var inHand = GameManager.Instance?.inventoryManager.IfExists()?.GetCurrentItem();
        if (inHand != held || Constant.InstructionsCount != step || next != goal || way < nearest - Nearer || guide is { activePath: true })
            (held, step, goal, nearest, searchedFor) = (inHand, Constant.InstructionsCount, next, way, 0);
        if (HUD.Instance is not { IsQuiet: true } || Toast.current is { IsShown: true })
        {
            quietFor = 0;
            return;
        }
        quietFor += Time.Delta;
        searchedFor += Time.Delta;
    }

    protected override void ContactStays(Collider other)
    {
        if (
            other.Tag != Constant.TAG.PLAYER
            || FootstepsGuideManager.instance is not { HasTarget: true } guide
            || quietFor < SecondsOfPeace
            || searchedFor < LostAfter
            || way < Close
        )
            return;
        if (!guide.CanShowTheWay)
        {
            quietFor = 0;
            return;
        }
        guide.Playtutorial();
        Object.Active = false;
    }
}
