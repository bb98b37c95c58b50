// Props of the house that a level, the player or a clip sets going.

/// <summary>The radio plays for a while, and lures her.</summary>
public class TurnRadioOn : Component
{
    public SceneObject? Radio, NextPoint;
    public AudioSource? audio;

    protected override void OnEnabled()
    {
        // Looked up anew at each enabling, so a source assigned beforehand is replaced. Without a
        // Radio it becomes null, and only the sound is left out: the next point and the panel are
        // still handled.
        audio = Radio?.Get<AudioSource>();
        if (audio != null)
        {
            audio.Enabled = true;
            audio.Play();
        }
        if (NextPoint.Exists()) NextPoint.Active = true;
        Later(nameof(Disable), 10);
        // The panel is this object's grandparent, so switching it off takes this object out of the
        // active scene too. It therefore comes after the other steps.
        if (Object.Parent?.Parent is { } panel) panel.Active = false;
    }

    public void Disable() => audio?.Stop();
}

/// <summary>A light switch with a button of its own.</summary>
public class LightInteraction : Collectable
{
    public SceneObject? lights, panel, interactionBtn;
    public bool isOn;

    protected override void ContactBegan(Collider other) => Offer(other, true);
    protected override void ContactEnded(Collider other) => Offer(other, false);

    void Offer(Collider other, bool on)
    {
        // The button answers to the tag of the player's camera, not to that of his body.
        if (other.Tag == Constant.TAG.PLAYER_CAM && interactionBtn.Exists()) interactionBtn.Active = on;
    }

    public override void onCollection()
    {
        // Collecting only takes the button away; the lamps change in lightOnOff.
        if (interactionBtn.Exists()) interactionBtn.Active = false;
    }

    public void lightOnOff()
    {
        // Flipped before the call, because Flip is handed the new state and keeps none itself.
        isOn = !isOn;
        LightOnOFF.Flip(panel, isOn, lights);
    }
}

/// <summary>A switch for two lamps.</summary>
public class LightOnOFF : Component
{
    public HUD? mHud;
    public SceneObject? pointLight, pointLight2, panel;
    public bool isOn;

    protected override void OnStart() => mHud = LevelEnd.Hud;

    public void LightOnOff()
    {
        isOn = !isOn;
        Flip(panel, isOn, pointLight, pointLight2);
    }

    /// <summary>
    /// Shared by both kinds of switch. It is static and holds no state, so each caller must keep
    /// its own isOn and pass it in.
    /// </summary>
    internal static void Flip(SceneObject? panel, bool on, params SceneObject?[] lights)
    {
        DelayedSwitch.Now(lights, on);
        // The lever tips about its X axis, to -38 degrees for on and 30 for off. Without a panel
        // the lamps have still been switched.
        if (panel.Exists()) Tween.Rotate(panel, new(on ? -38 : 30, 0, 0), new() { Local = true });
    }
}

public class OnOffLight : Component
{
    public SceneObject? Hud;

    protected override void OnStart() => Hud = World.WithTag(Constant.TAG.HUD);
}

/// <summary>Three cards in five slots, never two in one.</summary>
public class LabObjects : Component
{
    /// <summary>
    /// Static, so all LabObjects share it, and it stays true after the cards have been laid once.
    /// </summary>
    public static bool oneCheck;

    public SceneObject? Cover, gloves, mask, card1, card2, card3;
    public SceneObject?[] cardPos = [];
    public int pos1, pos2, pos3;

    public void LabObjectsEnable()
    {
        int[] slots = [1, 2, 3, 4, 5];
        // Shuffling the slot numbers and taking the first three guarantees three different slots
        // without drawing again. If the order comes out as 4, 1, 5, 2, 3, then card1 gets slot 4,
        // card2 slot 1 and card3 slot 5.
        Chance.Shuffle(slots);
        (pos1, pos2, pos3) = (slots[0], slots[1], slots[2]);
        Lay(card1, pos1);
        Lay(card2, pos2);
        Lay(card3, pos3);
        // The cards are shown only after they have been moved to their slots.
        DelayedSwitch.Now([Cover, gloves, mask, card1, card2, card3], true);
        oneCheck = true;

        void Lay(SceneObject? card, int slot)
        {
            // Slots count from 1 and the array from 0, so slot 4 is cardPos[3]. If the array is
            // too short or the place is empty, the card stays where it was.
            if (card.Exists() && cardPos.ElementAtOrDefault(slot - 1) is { } place) card.Position = place.Position;
        }
    }

    public void EnableCamera()
    {
        // DisableCamera takes child 0 without a test, so it must not be scheduled when there is no
        // child.
        if (Object.ChildCount == 0) return;
        Object.Child(0).Active = true;
        Later(nameof(DisableCamera), 4);
    }

    public void DisableCamera() => Object.Child(0).Active = false;

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER) Object.Active = false;
    }
}

public class Grave : Component
{
    public SceneObject? key, grave;

    protected override void ContactBegan(Collider other)
    {
        // The player's first touch switches off the grave's own box, and nothing in this class
        // switches it on again.
        if (other.Tag == Constant.TAG.PLAYER && Get<BoxCollider>() is { } box) box.Enabled = false;
    }

    public void onDig()
    {
        if (grave.Exists()) grave.Active = false;
        if (key.Exists()) key.Active = true;
    }
}

/// <summary>First the match burns, then her clothes.</summary>
public class FireClothes : Component
{
    public SceneObject? MatchStickFire, ClothesFire;

    /// <summary>
    /// The times add up: the match burns 1 second after enabling, and the clothes 2 seconds later,
    /// so at 3 seconds.
    /// </summary>
    protected override void OnEnabled() => Later(nameof(TurnOnFire), 1);

    public void TurnOnFire()
    {
        if (MatchStickFire.Exists()) MatchStickFire.Active = true;
        Later(nameof(BurnClothes), 2);
    }

    public void BurnClothes()
    {
        if (ClothesFire.Exists()) ClothesFire.Active = true;
        // The parent contains this object, so this step ends the scene for both.
        if (Object.Parent is { } parent) parent.Active = false;
    }
}

/// <summary>The cake can be had once the fridge has been open.</summary>
public class EnableCakeObject : Component
{
    public DoorManual? fridge;

    protected override void OnStart()
    {
        fridge = World.WithTag("Fridge")?.Get<DoorManual>();
        // A fridge that is not found counts as closed, so the cake then stays out of reach.
        if (fridge is not { isOpen: true }) Reach(false);
    }

    protected override void OnFrame()
    {
        // This only ever switches the volume on, so closing the fridge again does not take the
        // cake away.
        if (fridge is { isOpen: true }) Reach(true);
    }

    void Reach(bool on)
    {
        if (Get<SphereCollider>() is { } volume) volume.Enabled = on;
    }
}

public class MagicObjectScript : Component, IPointerTarget
{
    public void PointerDown() => Logger.Log("Magic Object has been clicked");
}

public class DropScript : Component
{
    public SceneObject? drop;
    public bool dropCont;

    public void DropState() => dropCont = false;
}

/// <summary>Sits on a head until it is thrown off.</summary>
public class PickObject : Component
{
    public HUD? mHud;

    /// <summary>1 while it sits on a head.</summary>
    public int val;

    protected override void OnStart() => mHud = LevelEnd.Hud;
    /// <summary>
    /// The event is static and outlives this object, so each subscription needs the matching
    /// removal in OnDisabled. Otherwise a throw would still call objects that are disabled or
    /// destroyed.
    /// </summary>
    protected override void OnEnabled() => HUD.ThrowObjectByForce += ThrowObject;
    protected override void OnDisabled() => HUD.ThrowObjectByForce -= ThrowObject;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != "Head") return;
        val = 1;
        Object.SetParent(other.Object);
        Object.LocalRotation = other.Object.LocalRotation;
        // The head's first child, if there is one, marks the place where the thing sits. It is set
        // after the change of parent and as a world position.
        if (other.Object.ChildCount > 0) Position = other.Object.Child(0).Position;
    }

    public void ThrowObject()
    {
        // The event reaches every enabled PickObject; only one that has touched a head may fly
        // off.
        if (val != 1) return;
        Object.Detach();
        if (Get<BoxCollider>() is { } box) box.Enabled = false;
        if (Get<SteadyPush>() is { } push) push.Enabled = true;
        // Until now the body was held in place; from here on physics moves it, and gravity pulls
        // it down.
        if (Get<Body>() is { } body) (body.IsFixed, body.HasGravity) = (false, true);
        Later(nameof(DisableObject), 2);
    }

    public void DisableObject() => Object.Destroy();
}

public class ObjectInteraction : Component
{
    protected override void ContactBegan(Collider other)
    {
        // Counts contacts, not different objects: walking into the same one twice adds two.
        if (other.Tag == Constant.TAG.PLAYER) Logger.Log("Count " + ++Constant.objectsCounter);
    }
}

public class RatManager : Component
{
    public List<SceneObject?> pointsForMovement = [];
}

/// <summary>A rat that is never where it was.</summary>
public class RatsMovement : Component
{
    public RatManager? ratManager;

    protected override void OnStart() => Run(Scurry());

    IEnumerator<Wait> Scurry()
    {
        // Checked again before each run. Once the manager is missing or its list is empty, the
        // routine ends and does not start again by itself.
        while (ratManager is { pointsForMovement.Count: > 0 } rats)
        {
            // A run takes 4 to 6 seconds, but a new one begins every 3, so the old tween must be
            // stopped first or two would move the rat at once. At normal game speed it covers
            // between half and three quarters of the way before it turns to another point.
            Tween.Stop(Object);
            // If an empty entry is drawn, the rat stands still until the next round.
            if (Chance.Of(rats.pointsForMovement) is { } point)
            {
                // Only the yaw is used, so the rat stays level even if the point lies higher or
                // lower.
                Rotation = Turn.Yaw(Turn.PitchYaw(point.Position - Position).Yaw);
                Tween.Move(Object, point.Position, new() { Time = Chance.Between(4, 6), Ease = Ease.Linear, RealTime = true });
            }
            yield return Wait.Seconds(3);
        }
    }
}

/// <summary>A fire that dies down some time after something was shown.</summary>
public class TempTrukeyFireOff : Component
{
    public SceneObject? ReferOBJ, PrticleObject;
    public float time;
    public bool isCheck, isObjectCheck;

    /// <summary>The size of its flames.</summary>
    public float particleValue = 1;

    protected override void OnFrame()
    {
        if (!isObjectCheck && ReferOBJ is { ActiveInScene: true })
        {
            // Set before the routine starts, so that the following frames don't start it again.
            isObjectCheck = true;
            Run(GoOut());
        }
        if (!isCheck || particleValue <= 0) return;
        Logger.Log("I am here in Update");
        // Starting from 1 and losing 2 per second, the flames are gone after half a second. The
        // last step can fall below zero, which is why the size is clamped.
        particleValue -= 2 * Time.Delta;
        // At most the first two children are flames. A missing PrticleObject counts as having
        // none, so the body never runs with null.
        for (var i = 0; i < Math.Min(2, PrticleObject?.ChildCount ?? 0); i++)
            if (PrticleObject!.Child(i).Get<Particles>() is { } flames) flames.Size = Math.Max(0, particleValue);
    }

    IEnumerator<Wait> GoOut()
    {
        yield return Wait.Seconds(time);
        // The fire dies down only if ReferOBJ is still visible after the wait. If it isn't, the
        // fire keeps burning, because isObjectCheck prevents a second try.
        isCheck = ReferOBJ is { ActiveInScene: true };
    }
}

public class AnimationController : Component
{
    public Animator? animator;

    public void PlayNextIteration() => animator?.Trigger("Next");
    public void PlayPreviousIteration() => animator?.Trigger("Previous");
}

/// <summary>Lets a prop's own clip end it.</summary>
public class AnimationEventsProps : Component
{
    public SceneObject? parentToTurnOff;

    public void DeActiveObject(float seconds) => Later(nameof(TOObject), seconds);
    /// <summary>
    /// Without a parentToTurnOff, the prop switches itself off.
    /// </summary>
    public void TOObject() => (parentToTurnOff ?? Object).Active = false;

    public void TurnParenObject(int i)
    {
        // Only 1 switches it on; any other number switches it off.
        if (parentToTurnOff.Exists()) parentToTurnOff.Active = i == 1;
    }
}

public class PudrickDialoguePlayer : Component
{
    public Speech? lipSyncReference;
    public AudioClip? Dialogue;

    /// <summary>
    /// Spoken at every enabling, so switching the object off and on repeats the line.
    /// </summary>
    protected override void OnEnabled() => lipSyncReference?.Say(Dialogue);
}
