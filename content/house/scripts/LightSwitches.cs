/*
 * Hangs a switch in each listed room that the house has, and connects it to that room's lamps.
 * Wire goes through the list, and Hang gathers the lamps under one object, builds the plate and
 * lever, and adds the script that flips them. Wire must run after the rooms have their lamps,
 * because a lamp added later isn't gathered.
 */
namespace Content.HouseParts;

/// <summary>A white switch in each room, placed where no open door hides it. It turns all the room's lamps on and off.</summary>
static class LightSwitches
{
    /// <param name="Along">Position along the wall: the plan's x or z.</param>
    sealed record Place(RoomPlan Room, double Side, double Along, float Height = 1.22f);

    /// <summary>
    /// Along is z on east and west walls and x on north and south walls: 10.18 in the study is a z,
    /// 10.82 in the dining room an x.
    /// </summary>
    static readonly Place[] all =
    [
        new(Plan.Living, Compass.East, 19.18),
        new(Plan.Study, Compass.East, 10.18),
        new(Plan.Kitchen, Compass.East, 20.18),
        new(Plan.Dining, Compass.North, 10.82),
        new(Plan.Grading, Compass.West, 11.62),
        new(Plan.Bedroom, Compass.East, 20.18),
        new(Plan.Bathroom, Compass.East, 14.68, 1.42f),
        new(Plan.FosterRoom, Compass.East, 10.18),
        new(Plan.GuestRoom, Compass.West, 22.82),
        new(Plan.DressingRoom, Compass.North, 10.52),
        new(Plan.SweetsRoom, Compass.West, 11.62),
        new(Plan.Cellar, Compass.South, 9.4),
    ];

    public static void Wire(SceneObject house)
    {
        // A room that the house lacks is passed over without a message.
        foreach (var place in all)
            if (house.Child(place.Room.Name) is { } room)
                Hang(room, place);
    }

    static void Hang(SceneObject room, Place place)
    {
        // Lights that flicker are fires, which no switch puts out.
        var lamps = room.Part("Lamps");
        foreach (var lamp in room.AllInChildren<Lamp>().Where(l => l.Flicker == 0))
            lamp.Object.SetParent(lamps);

        var wall = new Wall(place.Room, place.Side);
        var (x, z) = wall.At(place.Along);
        var plate = room.Part("Light switch", new((float)x, place.Height, (float)z), (float)wall.Yaw);
        plate.Add(new Model { Mesh = Lamps.SwitchPlate.Mesh });
        plate.Add(new BoxCollider { Size = new(0.16f, 0.2f, 0.1f) });
        var lever = Site.Leaf(plate, "Lever", Lamps.SwitchLever.Mesh, 0, 0, 0.012);
        // The lever starts tilted to match isOn = true below; the lamps are taken to be lit at the
        // start.
        lever.LocalRotation = Turn.Of(-38, 0);
        // The cellar gets a different script from the other rooms, but both take the same lamps,
        // lever and starting state. Either way the result is one call, so the wiring below needn't
        // know which it is.
        var flips =
            place.Room == Plan.Cellar
                ? Call.To(
                    plate.Add(
                        new LightInteraction
                        {
                            lights = lamps,
                            panel = lever,
                            isOn = true,
                        }
                    ),
                    l => l.lightOnOff()
                )
                : Call.To(
                    plate.Add(
                        new LightOnOFF
                        {
                            pointLight = lamps,
                            panel = lever,
                            isOn = true,
                        }
                    ),
                    l => l.LightOnOff()
                );
        plate.Add<ToggleBeehaviourInteractable>(t =>
        {
            t.toolTipTex = "Light";
            // Both directions run the same call, since it flips the light whichever way the toggle
            // went. They also share one array, so changing an entry for one changes it for the
            // other.
            t.eventsOnToggledOn = t.eventsOnToggledOff = [new() { eventToCall = new(flips) }];
            t._audioSource = plate.Add(new AudioSource { InSpace = true });
            t.audioClips = [Clip(SoundType.ON_INTERACT, "light_switch")];
        });
    }
}
