using Content.Levels;
using static InLevel;

namespace Content.Screens;

/// <summary>
/// The first time that the teacher loses sight of the player in a chase, a message tells him to hide from her,
/// and an arrow leads to a place until the chase is over. A player who hides by himself needn't be told.
/// </summary>
sealed class ShakesHerOff : Component
{
    const string Learnt = "HidingFromHerShown",
        TooClose = "She is too close: she would see you hide. Run on!";

    const float Seconds = 3,
        ToRead = 2;

    float readAt;
    string says = "";

    /// The arrow over the hiding place.
    SceneObject? arrow;

    /// The hiding place under the arrow; null if she is in the way of each.
    HidingSpot? marked;

    bool isMarking,
        isWarned;

    /// <summary>Called when the game has something else to show, such as a catch.</summary>
    protected override void OnDisabled()
    {
        Withdraw();
        EndMarking();
    }

    void EndMarking()
    {
        isMarking = false;
        Mark(null);
    }

    void Mark(HidingSpot? spot)
    {
        if (spot == marked)
            return;
        marked = spot;
        if (arrow.Exists())
            arrow.Destroy();
        arrow = spot?.thing is { } thing ? World.Place(LevelWords.Pointer(TargetArrowHandler.Over(thing)).Shown()) : null;
    }

    /// <summary>Withdraws the advice to hide. If the player hasn't had time to read it, he will be told again.</summary>
    void Withdraw()
    {
        if (readAt > 0)
            Toast.current?.Withdraw(says);
        readAt = 0;
    }

    /// <summary>Tells the player that it is no use hiding here while she is right behind him.</summary>
    void WarnIfTooClose(NeighbourController her)
    {
        const float AtThePlace = 2.5f;
        var isInVain =
            her.isAlert
            && HideSystem.instance is { isHidden: false, currentHidingSpot.SpawnPoint: { } place }
            && Vector3.Distance(place.Position, InLevel.Player.Position) < AtThePlace
            && Vector3.Distance(her.Position, InLevel.Player.Position) < NeighbourController.SeesWhereHeHides;
        if (isInVain == isWarned)
            return;
        isWarned = isInVain;
        if (isInVain)
            Economy.Say(TooClose);
        else
            Toast.current?.Withdraw(TooClose);
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { neighbourController: { } her, mhud: { } hud })
            return;
        if (!her.isAlert || HideSystem.instance is { isHidden: true })
            EndMarking();
        else if (isMarking)
            Mark(Adviser.Now.Spot);
        WarnIfTooClose(her);
        if (!her.isAlert)
        {
            Withdraw();
            return;
        }
        if (PreferenceManager.GetFunctionStatus(Learnt) != 0)
            return;
        if (HideSystem.instance is { isHidden: true } || readAt > 0 && Time.Now >= readAt)
            PreferenceManager.SetFunctionPerformed(Learnt, 1);
        else if (readAt == 0 && her.HasLostSight)
        {
            // One lesson at a time: he is already running, so the lesson about running is hidden.
            hud.HideRunTutorial();
            readAt = Time.Now + ToRead;
            // If he has been told to hide already, he knows where. Another place would only confuse him.
            var near = World.Find<LevelSteps>() is { IsToHide: true } ? null : Adviser.Now.Spot;
            // Worded so that it is still true if she sees him again while he is reading it. It doesn't name the place,
            // because the arrow moves to another one if she gets in his way.
            says = $"Hide{(near == null ? "" : " at the arrow")} while she can't see you, and she gives up!";
            Economy.Say(says, Seconds);
            isMarking = near != null;
            Mark(near);
        }
    }
}
