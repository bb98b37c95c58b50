/*
 * Takes a lone player round the house and checks that its fixtures answer him: toys, portrait,
 * mirror, locker, rats, lab door, street bar and cells. The table of playthings is the route of
 * one long tour, in which each thing is compared before and after a touch. The test of the levels
 * has no player walking about; it builds the house for a level number and asks which parts are
 * switched off. Several tests end in a walk or a wait, and that last step is itself the check.
 */
using Content;
using Content.HouseParts;
using static Tests.AtHome;

namespace Tests;

public class PlaythingTests
{
    // csharpier-ignore
    static readonly (string Room, string Thing)[] playthings =
    [
        ("Hall", "Gong"), ("Hall", "Clock"), ("Hall", "Phone"), ("Hall", "General"), ("Hall", "HousePicture"),
        ("Living", "TV"), ("Living", "Piano"), ("Living", "Radio"), ("Kitchen", "Tap"), ("Bathroom", "Commode"),
        ("FosterRoom", "ToyHorse"), ("FosterRoom", "ToyCar"), ("FosterRoom", "CrystalBall"), ("Landing", "TiltingPicture"),
        ("FrontGarden", "DoorMat"), ("FrontGarden", "DoorBell"), ("FrontGarden", "Knocker"),
    ];

    [Fact, Film("HousePlaythings")]
    public void Every_plaything_answers_a_touch_with_a_sound_and_something_to_see()
    {
        var pilot = Alone(new(8, 0, 12));
        var house = pilot.Finds("House");
        foreach (var (room, name) in playthings)
        {
            // The table holds only the beginning of a room's name, and the first child that
            // matches wins. A new child with the same beginning, placed earlier, would send the
            // tour to the wrong room.
            var place = house.Children.First(c => c.Name.StartsWith(room));
            var thing = place.Child(name)!;
            pilot.Stands(Before($"{place.Name}/{name}", 1.3f));
            // The television is on from the start, and only makes a sound when it is switched on.
            if (name == "TV")
                pilot.Uses(thing).Waits(0.3f);
            var before = Look(thing);
            pilot.Uses(thing);
            // Sound is checked before the next wait, so that a short one has not already ended.
            Assert.True(thing.AllInChildren<AudioSource>().Any(s => s.IsPlaying), $"{name} is silent");
            pilot.Waits(0.37f);
            Assert.True(before != Look(thing), $"Nothing of {name} moved");
            pilot.Waits(0.5f).Shows();
        }

        // Turns the state of a thing into text, so that one comparison covers it all: whether each
        // model runs, its position and rotation, and how many particle systems play. A single
        // difference, such as a count going from 0 to 1, is enough.
        static string Look(SceneObject thing) =>
            string.Join(' ', thing.AllInChildren<Model>().Select(m => $"{m.IsRunning}{m.Position}{m.Rotation}"))
            + thing.AllInChildren<Particles>().Count(p => p.IsPlaying);
    }

    [Fact, Film("HouseFixtures")]
    public void The_portrait_the_mirror_the_locker_and_the_rats_notice_him()
    {
        var pilot = Alone(new(7.2f, 0, 14.2f));
        var eye = pilot.Finds("Eyeball");
        pilot.LooksAt(eye).Shows();
        Assert.True(eye.Forward.Z < -0.3f);
        pilot.Stands(new(7.2f, 0, 16)).LooksAt(eye).Shows();
        // The eye hangs between the two stands, so it must look towards lower z when he is at 14.2
        // and towards higher z when he is at 16.
        Assert.True(eye.Forward.Z > 0.3f);

        var mirror = World.Find<MirrorEffect>()!;
        Assert.False(mirror.camEye.Active);
        pilot.Stands(Before("bathroom/washbasin", 1.2f)).LooksAt(mirror.camEye).Shows();
        Assert.True(mirror.camEye.Active);

        var door = World.WithName("LockerDoor")!.Child(0);
        pilot.Stands(Before("grading/locker", 0.8f)).LooksAt(door).Waits(2).Shows();
        // A half turn can be read as 180 or as -180, hence the absolute value.
        Assert.Equal(180, MathF.Abs(door.Angles.Y), 1f);

        var rat = pilot.Finds("Rat1");
        var sat = rat.Position;
        pilot.Stands(new(5.5f, -3.2f, 12)).Waits(4).LooksAt(rat).Shows();
        Assert.NotEqual(sat, rat.Position);
        Assert.Equal(sat.Y, rat.Position.Y, 0.01f);
    }

    [Fact, Film("LabDoor")]
    public void The_lab_opens_for_her_card_and_never_shuts_him_in()
    {
        var pilot = Alone(new(8.4f, -3.2f, 18.2f));
        var door = GameManager.Instance!.doorLockManager.At(Door.Lab);
        pilot.LooksAt(door.doorPivot!).Presses(Key.E).Waits(0.5f).LooksAt("CardReader").Shows();
        Assert.False(door.isOpen);

        pilot.LooksAt("Key card").Shows().WalksTo(House.Spot("cellar/keycard").Position).WalksTo(new Vector3(13.5f, -3.2f, 17.6f)).Shows();
        door.CloseDoor(TeacherOpening: true);
        // He is inside when the door shuts, so reaching this point shows that he can still get
        // out.
        pilot.Waits(1).WalksTo(new Vector3(7.6f, -3.2f, 17.4f));
    }

    [Theory]
    [InlineData(1, "")]
    [InlineData(3, "Window5")]
    [InlineData(5, "SecretPanel")]
    [InlineData(6, "Closet1")]
    [InlineData(8, "DoorMat")]
    [InlineData(9, "HousePicture")]
    [InlineData(10, "Freezer")]
    public void Each_level_has_taken_its_one_thing_out_of_the_house(int level, string gone)
    {
        SceneObject house = null!;
        Pilot.Starts(() =>
        {
            // The level is set before the house is built, because the building depends on it.
            Constant.CurrLevel = level;
            return [house = House.Build()];
        });
        string[] all = ["Window5", "SecretPanel", "Closet1", "DoorMat", "HousePicture", "Freezer"];
        // Joins the names of all parts that are switched off. One missing part gives just its
        // name; a second would lengthen the text and fail, so this also proves that the others are
        // present.
        Assert.Equal(gone, string.Concat(all.Where(name => !Parts.Below(house, name)!.Active)));
        Assert.Equal(level == 3, house.Below("Bedroom/FixedPane/Glass")!.Active);
    }

    [Fact]
    public void The_street_bar_rises_for_her_car_and_not_for_him()
    {
        var pilot = Alone(new(20, 0, 36));
        var arm = World.Find<RisesForCars>()!.Arm;
        Assert.Equal(0, arm.LocalAngles.Z, 1f);
        pilot.Stands(new(8, 0, 30)).Finds("Car").Position = new(20, 0, 33);
        // Right.Y is 0 while the arm lies flat and 1 when it stands upright; 0.9 means a rise of
        // about 64 degrees.
        pilot.WaitsUntil(() => arm.Right.Y > 0.9f, within: 2);
    }

    [Fact]
    public void The_cells_begin_locked_and_open_once_the_padlock_is_sprung()
    {
        var pilot = Alone(new(11.3f, -3.2f, 10.6f));
        var cell = pilot.Finds("Cell1").Get<DoorManual>()!;
        cell.InterActDoor();
        Assert.False(cell.isOpen);
        // Springs the padlock directly, with no item, so that only the door's own behaviour is
        // tested.
        cell.LockOnDoor!.ApplyItem(null!, null, false);
        pilot.Waits(1.2f).Uses(cell.doorPivot!);
        Assert.True(cell.isOpen);
    }
}
