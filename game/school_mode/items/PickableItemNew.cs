using badStundent;
using static badStundent.InSchool;
using static PickableTypes;
using Prefs = PrefManagerVovAvuMode;

/// <summary>The zone around an item in which it can be taken. It also returns the item to its place,
/// so that tasks never run out of items.</summary>
public partial class PickableItemNew : Offering
{
    /// <summary>How many seconds pass until an item is back in its place after being used up, and after being left lying about.</summary>
    const float UsedUpFor = 6,
        LeftFor = 25;

    static readonly Color offeredOutline = Color.White;

    /// <summary>The outline of anything that a hint is about.</summary>
    public static readonly Color HintOutline = "FFCF3A";

    public PickableTypes itemType;
    public Picture? picture;
    public SceneObject? arrow,
        trailRenderer;

    /// <summary>The pitch in degrees at which the item flies business end first. At 0 it tumbles.</summary>
    public float fliesTipped;

    /// <summary>True while the item can't be taken, for example because its chest is still shut.</summary>
    public bool isLockedAway;

    /// <summary>True while the item is the player's because he has watched an ad for it.</summary>
    public bool isPaid;

    /// <summary>The item itself. This component belongs to the zone around it.</summary>
    public SceneObject Thing => Object.Parent!;

    SceneObject? baseParent;
    Vector3 originalPos;
    Quaternion originalRotation;

    public bool IsHinted
    {
        get;
        set
        {
            field = value;
            Withdraw();
        }
    }

    /// <summary>True while a wall hides the item from the player. Its outline would seem to be that of something on his side of the wall.</summary>
    public bool IsBehindWall
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Withdraw();
        }
    }

    /// <summary>Whether the player has to watch an ad for the item.</summary>
    public bool IsPowerUp => itemType is DiscoBall or Beehive;

    public bool IsFood => itemType is Burger or Cake or Ketchup or Banana;

    /// <summary>False from the moment he takes the item until it is back where the level has put it.</summary>
    public bool IsAtItsPlace => this.Exists() && Thing.Parent == baseParent && Thing.LocalPosition == originalPos;

    bool IsInHand => Thrower.IsHolding && Thrower.pickableItemNew == this;

    public bool CanBeFetched => !isLockedAway && !IsInHand && this.Exists() && Thing.Get<PickableItem>() is { IsWhole: true };

    public override bool CanOffer =>
        !isLockedAway
        && !Hub.isObjectThrownByPlayer
        && (IsPowerUp ? !PaidItem.IsInHand : !Thrower.IsHolding)
        && IsRunning
        && !IsSpent
        && !TeachesTray;

    /// <summary>An item that has missed the teacher in the mini game can't be picked up again for free.</summary>
    bool IsSpent => IsMiniGame && !IsBossFight && !Thing.Get<Body>()!.IsFixed;

    /// <summary>The mini game's lesson is about the tray. Things on the desks mostly cost an ad, so they aren't offered until it is over.</summary>
    static bool TeachesTray => IsMiniGame && Prefs.IsMiniGameTutorial;

    protected override void OnWake()
    {
        baseParent = Thing.Parent;
        originalPos = Thing.LocalPosition;
        originalRotation = Thing.LocalRotation;
    }

    /// <summary>True for the spoon while the lesson about the microwave sends the player to it.</summary>
    bool IsLessonsSpoon => itemType == MetalUtensil && Prefs.isInteractionTutorial2nd && !Prefs.isInteractionTutorial3rd;

    protected override void OnFrame()
    {
        // Nothing that costs an ad is offered to a player who only passes by.
        if (IsHinted || !IsPowerUp && !IsMiniGame)
            ObjectPicker.instance?.LiesAround(this);
    }

    /// <summary>What the player was sent for comes first, followed by anything that a task asks for or that costs an ad.</summary>
    public override int Rank =>
        IsHinted || IsLessonsSpoon ? SentFor
        : IsPowerUp || ThisLevel.Needs(this) ? 1
        : 0;

    public override void Offer()
    {
        Thing.Get<Model>()!.Highlight = offeredOutline;
        if (IsMiniGame)
        {
            OfferInMiniGame();
            return;
        }
        if (IsPowerUp)
        {
            (itemType == DiscoBall ? Ui.offers.discoVgp : Ui.offers.beehiveVgp)?.nearButton.Active = true;
            return;
        }
        Ui.controls.PickBtn(true);
        Ui.controls.SetPickButtonListener(PickItem);
        if (!Prefs.isSwipeTutorialShown)
        {
            Report("Tutorial1:Step3:Start");
            Ui.lessons.PickButtonHandTutorial.Switch(true);
        }
        if (IsLessonsSpoon)
        {
            Ui.lessons.TutorialObjective(true, "Pick up the metal utensil.");
        }
    }

    public override void Withdraw() =>
        Thing.Get<Model>()!.Highlight = IsHinted && !IsBehindWall || itemType == Tutorial ? HintOutline : Color.Clear;

    public void PickItem()
    {
        badStundent.HintManager.instance?.DisableHintOnTakeAgain();
        if (!Prefs.isSwipeTutorialShown)
        {
            Report("Tutorial1:Step3:End", "Tutorial1:Step4:Start");
            Ui.lessons.PickButtonHandTutorial.Switch(false);
        }
        Ui.lessons.PickedInThrowLesson();
        Thing.Get<PowerupTrigger>()?.PickUpObj();
        ObjectPicker.instance!.pickItem(Thing.Get<PickableItem>()!);
        ObjectPicker.instance.RemoveButtonListener();
        Ui.controls.ThrowBtn(true);
        IntoHand();
        badStundent.HintManager.instance?.HasPickedUp();
    }

    void IntoHand()
    {
        CancelAll();
        arrow.Switch(false);
        Ui.controls.DisableSlapButton();
        Board.genericAudioSource.PlayOnce(Board.pickSound);
        Thrower.SetThrowablePrefab(this);
        Thrower.ActivateHandObject();
        Thing.Active = false;
    }

    /// <summary>Stops offering the item for a moment.</summary>
    public IEnumerator<Wait> ToggleCollider()
    {
        Get<Collider>()!.Enabled = false;
        yield return Wait.Seconds(0.25f);
        Get<Collider>()!.Enabled = true;
    }

    // -- bringing the item back to its place

    /// <summary>Returns the item to its place at once if it is a tool, or if this is the boss fight.</summary>
    public void ReturnToPos()
    {
        if (
            Hub.isBossModeStart
            || !IsMiniGame && itemType is WaterBottle or GeometryBox or FartBomb or MetalUtensil or Screwdriver or Glue or ChestKey
        )
            Restock();
    }

    /// <summary>Called when the item is used up.</summary>
    public void PutAway()
    {
        Thing.Active = false;
        RestockIn(UsedUpFor);
        ReturnToPos();
    }

    public void WasThrown() => RestockIn(LeftFor);

    void RestockIn(float seconds)
    {
        CancelAll();
        Later(nameof(Restock), seconds);
    }

    public void Restock()
    {
        CancelAll();
        if (Thing.Get<PickableItem>() is { IsWhole: false })
            return;
        Thing.Get<PickableItem>()?.LieStill();
        Thing.Get<Body>()!.IsFixed = true;
        Thing.SetParent(baseParent, keepWorldPose: false);
        Thing.LocalPosition = originalPos;
        Thing.LocalRotation = originalRotation;
        Thing.Active = true;
        arrow.Switch(true);
    }
}
