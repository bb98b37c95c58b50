using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The hatch in the landing's ceiling. Pulling its cord opens it
/// and lets the ladder slide down; pulling again reverses both.</summary>
public class AtticDoorOpener : Component
{
    [Required]
    public SceneObject ladder = null!,
        upPosition = null!,
        downPosition = null!,
        atticDoor = null!;

    /// <summary>Where the cord is pulled, and where the ladder is climbed. Both are off while the hatch or the ladder moves.</summary>
    [Required]
    public SceneObject cord = null!,
        foot = null!;

    /// <summary>After a hint, this mark leads the cat up to the attic as long as there is something there to pick up.
    /// It is at the cord, or at the ladder once that is down.</summary>
    [Required]
    public HintMark mark = null!;

    /// <summary>Outlines for what the cat has to use next: the cord, or the ladder once that is down.</summary>
    [Required]
    public EnvelopCutSceneWorking cordOutline = null!,
        ladderOutline = null!;

    [Required]
    public SceneObject inAttic = null!,
        onLanding = null!;

    /// <summary>Tells a cat that has finished in the attic how to get down again.</summary>
    const string WayDown = "Nothing more up here. Climb down through the hatch!";

    public const string PullDown = "Pull the cord";
    const string PushUp = "Put the ladder away";

    /// <summary>The angles of the hatch when open and when closed.</summary>
    public Vector3 atticDoorOpenPos,
        atticDoorClosePos;

    public float slideDuration = 1;
    public bool isAtticOpen;
    public AudioClip? steps;

    bool isMoving;

    /// <summary>Starts the first of two moves: the hatch opens before the
    /// ladder comes down, and the ladder goes up before the hatch closes.</summary>
    public void OpenAttic()
    {
        isMoving = true;
        cord.Active = foot.Active = false;
        (isAtticOpen ? Slide(upPosition) : Swing(atticDoorOpenPos)).AtEnd(ToggleCollider);
    }

    /// <summary>Brings the ladder down after the hatch has opened, or shuts the hatch after the ladder has gone up.</summary>
    public void ToggleCollider()
    {
        isAtticOpen = !isAtticOpen;
        (isAtticOpen ? Slide(downPosition) : Swing(atticDoorClosePos)).AtEnd(Rest);
    }

    /// While a hint leads up the ladder, the cord is out of use. Otherwise a player who presses every button
    /// he is shown would send the ladder up again.
    protected override void OnFrame() => cord.Active = !isMoving && !(isAtticOpen && mark.IfExists() is { IsShown: true });

    void Rest()
    {
        isMoving = false;
        foot.Active = ladderOutline.Enabled = isAtticOpen;
        cordOutline.Enabled = !isAtticOpen;
        cord.Get<TouchZone>()!.says = isAtticOpen ? PushUp : PullDown;
        mark.IfExists()?.Position = isAtticOpen ? foot.Position : cordOutline.Position;
    }

    RunningTween Swing(Vector3 angles)
    {
        Board.PlayDoorSound();
        return Tween.On(atticDoor).Rotate(angles, 1, Ease.OutBounce);
    }

    RunningTween Slide(SceneObject to)
    {
        Board.PlayDrawerOpenAudio();
        return Tween.On(ladder).Move(to.Position, slideDuration, Ease.InOutQuad);
    }

    public void ClimbUp()
    {
        Climb(inAttic);
        Board.PlayRatSound();
        Every(nameof(TellWayDown), 1, 0.5f);
    }

    void TellWayDown()
    {
        if (!Ui.IsPlayed || Picker.m_Pick || Picker.IsThrowing || HasThingsInAttic)
            return;
        Cancel(nameof(TellWayDown));
        Say(WayDown);
    }

    public void ClimbDown()
    {
        Climb(onLanding);
        Cancel(nameof(TellWayDown));
        Ui.toast.Withdraw(WayDown);
        if (!HasThingsInAttic)
            mark.Destroy();
    }

    bool HasThingsInAttic => World.FindAll<PickableItem>().Exists(IsInAttic);

    bool IsInAttic(PickableItem item) =>
        item.Object.ActiveInScene && Hub.environment.PlaceOf(item.Position) == Hub.environment.PlaceOf(inAttic.Position);

    void Climb(SceneObject to)
    {
        Board.Play(steps);
        ScreenFade.instance!.FadeIn();
        Cat.Place(to);
    }
}
