using Gloomhall_5;
using static Content.HouseParts.Parts;
using static ItemName;

namespace Content.HouseParts;

/// <summary>
/// Makes all the storage in the house work: closets that levels can lock, fridges, wall cupboards, drawers and the freezer.
/// </summary>
static class Storage
{
    /// <summary>Number of the closet that is really a fridge, for her drinks.</summary>
    const int DrinksFridge = 3;

    public static void Wire(SceneObject house)
    {
        var closets = house.Add(
            new ChockeyLockManager
            {
                allChockeys = [.. new ClosetDoorsOpen?[4]],
                chockeyLockDependency = [REDDOORKEY, GREENDOORKEY, BLUEDOORKEY],
                chockeyLockMaterials = [.. Padlocks.Colors],
            }
        );
        foreach (var thing in All(house).ToList())
        {
            if (Number(thing.Name, "Closet") is { } closet)
                closets.allChockeys[closet] = Closet(thing, closet == DrinksFridge);
            else if (thing.Name is "Cabin" or "Cabin2")
                Cabin(thing);
            else if (thing.Name == "Fridge")
                Fridge(thing);
            else if (thing.Name == "Freezer")
                Freezer(thing);
            else if (thing.Name.StartsWith("Slide"))
                Drawer(thing.Child(0));
        }
    }

    static ClosetDoorsOpen Closet(SceneObject thing, bool isFridge)
    {
        var front = Front(thing);
        // She looks into the closet when she steps into this box.
        thing.Add(
            new BoxCollider
            {
                IsTrigger = true,
                Center = new(0, 1, front + 0.45f),
                Size = new(0.9f, 1.8f, 0.8f),
            }
        );
        var padlock = Padlocks.OnCloset().Under(thing);
        padlock.LocalPosition = isFridge ? new(0.16f, 0.62f, front + 0.08f) : new(0, 0.98f, front + 0.03f);
        var closet = new ClosetDoorsOpen
        {
            toolTipTex = isFridge ? "Her drinks" : "Wardrobe",
            isFridgeDoor = isFridge,
            LockOnChockey = padlock.Get<ChockeyLocked>(),
            door = Leaves(thing),
            doorOpenValue = isFridge ? [new(0, 0, -105)] : [new(0, -105, 0), new(0, 105, 0)],
            openDoorSound = Clip(isFridge ? "fridge_open" : "closet_open"),
            closeDoorSound = Clip(isFridge ? "fridge_close" : "closet_close"),
        };
        thing.Add(closet);
        return closet;
    }

    static void Cabin(SceneObject thing) =>
        thing.Add(
            new InteractableDoor
            {
                itemName = CABIN,
                toolTipTex = "Cupboard",
                door = Leaves(thing),
                doorOpenValue = [new(0, -92, 0), new(0, 92, 0)],
            }
        );

    static void Freezer(SceneObject thing) =>
        thing.Add(
            new InteractableDoor
            {
                toolTipTex = "Freezer",
                door = Leaves(thing),
                doorOpenValue = [new(-70, 0, 0)],
                openDoorSound = Clip("fridge_open"),
                closeDoorSound = Clip("fridge_close"),
            }
        );

    static void Drawer(SceneObject drawer) =>
        drawer.Add(
            new InteractableDrawer
            {
                toolTipTex = "Drawer",
                drawer = [drawer],
                inside = drawer.Child(Cupboards.DrawerBox),
                drawerOpenValue = [new(0, 0.3f, 0)],
                openDrawerSound = Clip("drawer"),
                closeDrawerSound = Clip("drawer_shut"),
            }
        );

    /// <summary>The large fridge works like the door of a room: it opens when she comes up to it, and shuts when she leaves.</summary>
    static void Fridge(SceneObject thing)
    {
        var leaf = Leaves(thing)[0];
        var door = thing.Add(
            new DoorManual
            {
                doorPivot = leaf,
                doorOpeningValue = new(0, 0, -90),
                doorOpenTime = 0.9f,
                doorCloseTime = 0.7f,
                playOpenCloseSound = false,
                objectsToEnableOnOpen = [Sound("fridge_open")],
                timeForEnableObjectsOnOpen = [0],
                objectsToEnableOnClose = [Sound("fridge_close")],
                timeForEnableObjectsOnClose = [0],
            }
        );
        var passage = thing.Part("Passage");
        Volume(passage, new(0, 1, Front(thing) + 0.5f), new(0.8f, 1.8f, 0.9f));
        passage.Add(
            new EnemyDoorInteraction
            {
                doorObj = door,
                doorPivot = leaf,
                isFridge = true,
            }
        );

        // The fridge's door plays a sound by switching on a cue. The cue switches itself off again at once;
        // otherwise it would still be on the next time, and switching it on again would play nothing.
        SceneObject Sound(string clip)
        {
            var voice = thing.Part(clip, new(0, 1, 0)).Add(new AudioSource { Clip = Clip(clip), InSpace = true });
            var cue = thing.Part($"Play {clip}").Hidden();
            cue.Add(new EnableDisableInvoke { onEnable = new(Call.To(voice, v => v.Play()), Call.Switch(cue, false)) });
            return cue;
        }
    }

    /// <summary>How far a thing sticks out from its wall.</summary>
    static float Front(SceneObject thing) => thing.All<BoxCollider>().Where(b => !b.IsTrigger).Max(b => b.Center.Z + b.Size.Z / 2);
}
