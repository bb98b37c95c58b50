using Content.Gags;
using Content.HouseParts;
using Gloomhall_5;

namespace Content.Levels;

/// Places that the player comes to, things that have their own button, and things in the house that matter in a level.
static partial class LevelWords
{
    /// <summary>A volume whose floor is at the spot.</summary>
    public static SceneObject Volume(string name, Spot at, Vector3 size)
    {
        var volume = at.Put(new(name));
        Parts.Volume(volume, new(0, size.Y / 2, 0), size);
        return volume;
    }

    /// <summary>A deed that is done by reaching this place.</summary>
    public static Deed Reach(string name, Spot at, double width = 3, double depth = 2)
    {
        var volume = Volume(name, at, new((float)width, 2, (float)depth));
        var deed = Guided(new Deed(volume));
        volume.Add(new ActionOnPlayerTrigger { ObjectManipulation = new(Call.Switch(deed.Done, true)) });
        return deed;
    }

    /// <summary>
    /// A deed that is done by leaving through the garden gate.
    /// Say what must come first with <see cref="Deed.After"/>, and let a film follow.
    /// </summary>
    public static Deed ReachTheGate() => Reach("The gate", (8, 0, 37.4));

    public static Deed ReachIndoors() => Reach("Indoors", (8, 0, 17.15), 15, 15.2);

    /// <summary>Once the deed is done, the footsteps guide leads to the next target.</summary>
    static T Guided<T>(T deed)
        where T : Deed
    {
        deed.Done.Add(new FootManagerCallings { onEnable = true });
        return deed;
    }

    // -- things with their own button

    /// <summary>How near the player has to be to use a thing on a wall, a door or the far end of a table, in metres:
    /// he steps back to see all of it.</summary>
    public const double WhereHeSeesItAll = 2.4;

    /// <summary>A thing with a button that shows while the player is near and looks at it. Pressing the button does the deed.</summary>
    public static Deed<T> Tap<T>(string says, Spot at, Action<T>? fill = null, double near = 1.3, int key = -1)
        where T : Interactable, new()
    {
        var thing = at.Put(new(says) { Layer = Layers.IgnoresRays });
        var button = OwnButton(thing, says);
        var tap = thing.Add(
            new T { objCol = thing.Add(new SphereCollider { IsTrigger = true, Radius = (float)near }), interactionBtn = button.Object }
        );
        var deed = Guided(new Deed<T>(tap) { Key = key });
        fill?.Invoke(tap);
        // Several kinds of interactable never read their list of things to enable, so the button itself switches on `Done`.
        button.OnClick.Add(Call.Switch(deed.Done, true));
        if (key >= 0)
            deed.Done.Add(new AddKeyForDoorOpen { keyId = key });
        return deed;
    }

    /// <summary>A tool that flies to him and takes up no pocket. It gives him a key that unlocks the places where it is used.</summary>
    /// <param name="inHand">
    /// What he is seen holding until he has used the tool, or until the level hides <see cref="Deed.InHand"/>.
    /// </param>
    public static Deed Tool(string says, SceneObject look, int key, ItemName inHand = ItemName.NONE, double near = 1.3)
    {
        var held = inHand == ItemName.NONE ? null : InHand(inHand);
        var thing = Tap<ToolCollection>(says, look.Position, tool => tool.mObject = look, near, key);
        thing.InHand = held;
        return held == null ? thing : thing.ThenHolds(held).OrHasHisOwn(inHand);
    }

    /// <summary>While this is switched on, he is seen holding a tool that looks like this item.</summary>
    public static SceneObject InHand(ItemName look) =>
        new SceneObject($"{look} in hand").With(new ToolInHand { look = look, takesBothHands = Items.Things.TakesBothHands(look) });

    /// <summary>The place where a tool is used. Its button only shows once he has that tool.</summary>
    public static Deed<T> UseOf<T>(Deed tool, string says, Spot at, Action<T>? fill = null, double near = 1.3)
        where T : PrankSpot, new()
    {
        var spot = Tap<T>(says, at, fill, near);
        spot.It.DependencyObjectId = tool.Key;
        spot.After(tool);
        if (tool.InHand is { } held)
            spot.Hides(held);
        return spot;
    }

    /// <summary>
    /// Like <see cref="UseOf"/>, but what happens next depends on the key number that <see cref="Tool"/> gave the tool.
    /// <see cref="GhostPaperPlacement"/> lists the effects of keys 41 to 52.
    /// </summary>
    /// <param name="paper">
    /// What appears at the spot once he has used the tool there. With keys 46, 47 and 49, it vanishes after two seconds.
    /// </param>
    /// <param name="sends">
    /// Where she is sent as soon as he has used the tool, if the tool's key is 45 or higher.
    /// To send her later, make this a child of an object that is still switched off.
    /// </param>
    public static Deed<GhostPaperPlacement> PaperSpot(
        Deed tool,
        string says,
        Spot at,
        SceneObject paper,
        Answer? sends = null,
        double near = 1.3
    )
    {
        var shown = Group("Paper", default, paper).Hidden();
        if (sends != null)
            shown.Add(new FirstWayPoint { place = sends.It });
        return UseOf<GhostPaperPlacement>(
            tool,
            says,
            at,
            spot =>
            {
                spot.paper = shown;
                spot.CinematicCamera = sends?.It.Object;
            },
            near
        );
    }

    /// <summary>Gives the button a sheet of its own, because some things hide the sheet that holds their button.</summary>
    public static Button OwnButton(SceneObject thing, string says)
    {
        var sheet = Sheets.Sheet("Button", SheetLayer.Overlay);
        sheet.SetParent(thing, keepWorldPose: false);
        var (button, _) = sheet.Whole("Panel").Whole("Holder").UseButton(says, 40 + says.Length * 22);
        button.Object.Add<ThingButton>();
        button.Object.Active = false;
        return button;
    }

    // -- things in the house

    /// <summary>
    /// A deed that is done by using a fixed thing in the house, such as the radio or a drawer.
    /// An invisible copy passes the level's settings on to that thing.
    /// </summary>
    /// <param name="at">Where the copy touches the thing's collider, and no other collider.</param>
    public static Deed<T> HouseThing<T>(string name, Spot at, Action<T>? fill = null, double size = 0.2)
        where T : InteractableItem, new()
    {
        var copy = at.Put(new(name) { Layer = Layers.IgnoresRays });
        copy.Add(new BoxCollider { IsTrigger = true, Size = new((float)size) });
        var deed = Guided(new Deed<T>(copy.Add(new T { isLevelObject = true })));
        deed.It.objectsToEnable = [deed.Done];
        deed.It.objectsEnableTime = [0];
        fill?.Invoke(deed.It);
        return deed;
    }

    /// <summary>The threshold of the door, facing outdoors or into the hall.</summary>
    public static Spot Doorway(Door door) =>
        Array.Find(Plan.Doors, plan => plan.Called == door) is { } found
            ? On(found.X, (int)found.Storey * Plan.StoreyHeight, found.Z, found.Facing)
            : On(8, 0, 38);

    /// <summary>A deed that is done by opening this door of the house.</summary>
    public static Deed<DoorManual> Opens(Door door)
    {
        var copy = Volume($"{door} door", Doorway(door).Up(0.8), new(0.3f));
        var deed = Guided(new Deed<DoorManual>(copy.Add(new DoorManual { IsLevelTrigger = true })));
        deed.It.objectsToEnableOnOpen = [deed.Done];
        deed.It.timeForEnableObjectsOnOpen = [0];
        return deed;
    }

    /// <summary>A door that only the golden key opens: front door, grading room, guest room, sweets room or shed.</summary>
    /// <param name="keys">Places for the key, one of which is used. Leave them out if the level gives him the key another way.</param>
    public static Deed LockedRoom(Door door, params SceneObject[] keys)
    {
        var shut = Opens(door);
        shut.It.isInteractable = false;
        var before = Volume($"Unlock the {door} door", Doorway(door), new(3, 2, 2 * (float)WhereHeSeesItAll));
        var button = OwnButton(before, "Unlock the door");
        var opener = before.Add(
            new OpenDoorByKey
            {
                KeyID = (int)ItemName.GOLDENKEY,
                keys = [.. keys.Select(key => key.Hidden())],
                interactionBtn = button.Object,
                InteractionButtonToOff = before,
            }
        );
        button.OnClick.Add(Call.To(opener, o => o.interActionBtnTap()));
        // She shuts doors behind her, so once unlocked, this door has to open like any other.
        var usable = Volume($"{door} door unlocked", Doorway(door).Up(0.8), new(0.6f));
        usable.Add<DoorTurnONInteraction>();
        var deed = Guided(new Deed(Group($"{door} room", Doorway(door)))).Then(usable);
        // The lock switches itself off when he opens it with the key.
        before.Add(new ManipulateObjectsOnDisable { ObjectsToEnable = [deed.Done] });
        foreach (var part in new[] { shut.Object, before })
            part.SetParent(deed.Object);
        return deed;
    }
}
