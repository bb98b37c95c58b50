using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The buttons of the cat's paws and mouth. Each button is shown only while it would have an effect.</summary>
public class PawButtons : Component
{
    [Required]
    public SceneObject pickButton = null!,
        AbilityButton = null!,
        scratchBtn = null!,
        jumpButton = null!,
        HintButton = null!,
        HintWithRAd = null!,
        HintWithoutRAd = null!,
        StoreButton = null!,
        crossHair = null!;

    /// <summary>The button that throws what was picked up.</summary>
    [Required]
    public SceneObject pickItemCanvas = null!;

    /// <summary>The buttons for using boxes, the arcade machine and the attic. They have the same key as picking things up.</summary>
    [Required]
    public SceneObject placeButtons = null!;

    [Required]
    public Joystick joyStick = null!;

    /// <summary>The small picture of her while she is cross, and the bar that shows how long that will last.</summary>
    [Required]
    public SceneObject herPicture = null!;

    [Required]
    public Image temper = null!;

    [Required]
    public Label placeText = null!,
        scratchText = null!;

    [Required]
    public SceneObject placeButton = null!;

    /// <summary>The pictures on the scratch button: claws, or a gust while the cat has the hair dryer.</summary>
    [Required]
    public SceneObject clawSign = null!,
        blowSign = null!;

    readonly List<TouchZone> places = [];

    public void OfferPlace(TouchZone place) => places.Add(place);

    public void LeavePlace(TouchZone place) => places.Remove(place);

    public void UsePlace() => Place(Ui.tasks.trail.Target)?.used.Invoke();

    /// The place that the button uses: the one nearest to where the cat is looking. In case of doubt, the place marked by a hint wins.
    TouchZone? Place(HintMark? mark)
    {
        const float Reach = 0.6f,
            Marked = 0.25f;
        var seen = Cat.Position + Cat.Head.Forward * Reach;
        TouchZone? best = null;
        var least = float.MaxValue;
        foreach (var place in places)
        {
            var away = ((place.Position - seen) with { Y = 0 }).Length() - (IsAt(place, mark) ? Marked : 0);
            if (away < least)
                (best, least) = (place, away);
        }
        return best;
    }

    /// <summary>Whether the button would use the place of this mark if a hint led there.</summary>
    public bool Offers(HintMark mark) => Picker.Offered == null && Place(mark) is { } place && IsAt(place, mark);

    /// The strongbox is used from in front of it, but the next piece of washing on the line is hardly further away.
    static bool IsAt(TouchZone place, HintMark? mark) => mark != null && ((mark.Position - place.Position) with { Y = 0 }).Length() < 0.8f;

    public void ShowButtons()
    {
        var isOut = Hub.player.Active;
        var isOpen = !ThisLevel.allTasksCompleted;
        var aimed = isOut && Teaching.Allows(Controls.Pick) ? Picker.Offered : null;
        pickButton.Active = aimed is { isAbility: false };
        AbilityButton.Active = aimed is { isAbility: true };
        placeButtons.Active = aimed == null && Teaching.IsFree && isOpen;
        placeButton.Active = isOut && places.Count > 0;
        if (placeButton.Active)
            placeText.Text = Place(Ui.tasks.trail.Target)!.says;
        pickItemCanvas.Active = isOut && Picker.m_Pick && Teaching.Allows(Controls.Throw);
        // Claws do nothing to a thing that the cat can pick up, so a cat that looks at one isn't offered to scratch it.
        scratchBtn.Active =
            isOut
            && Picker.pickedItem is null or { itemName: ItemsEnums.Blower }
            && Teaching.Allows(Controls.Scratch)
            && (aimed == null || Cat.ballontrigger.ReachesAnything());
        scratchText.Text = Picker.IsBlowing ? "Blow" : "Scratch";
        clawSign.Active = !Picker.IsBlowing;
        blowSign.Active = Picker.IsBlowing;
        jumpButton.Active = isOut && Teaching.Allows(Controls.Jump);
        crossHair.Active = isOut;
        HintButton.Active = isOpen && Teaching.Allows(Controls.Hint) && PrefManager.IsTutorialLevel;
        HintWithoutRAd.Active = Ui.tasks.IsHintFree;
        HintWithRAd.Active = !HintWithoutRAd.Active;
        // The dressing room can't be opened while a thrown thing is flying; otherwise her reaction would play behind it.
        var isQuiet = !Teacher.IsPranked && !Picker.IsThrowing;
        StoreButton.Active = isOut && isOpen && Teaching.Allows(Controls.Store) && PrefManager.IsTutorialLevel && isQuiet;
        herPicture.Active = Hub.teacher.Active && Teacher.IsPranked && !Ui.IsFilming;
        temper.FillAmount = Teacher.Temper;
    }

    public void Jump() => Cat.m_Jump = true;
}
