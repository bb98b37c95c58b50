using Gloomhall_5;
using static InLevel;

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
        way = next.Exists() ? Vector3.Distance(Player.Position, next.Position) : 0;
        // A player who takes, throws or chooses a thing isn't lost, so the count of seconds without progress begins again.
        var inHand = Hub.inventoryManager.GetCurrentItem();
        if (inHand != held || next != goal || way < nearest - Nearer || guide is { activePath: true })
            (held, goal, nearest, searchedFor) = (inHand, next, way, 0);
        if (!Hub.mhud.IsQuiet || Toast.current is { IsShown: true })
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
        if (guide.CanShowTheWay)
        {
            guide.Playtutorial();
            Object.Active = false;
        }
        else
            quietFor = 0;
    }
}
