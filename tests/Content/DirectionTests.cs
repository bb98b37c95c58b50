using Content.HouseParts;

namespace Tests;

/// The directions that hints give to places in the house.
public class DirectionTests
{
    [Fact]
    public void No_two_rooms_lie_in_the_same_direction()
    {
        // The hall has no directions, because the directions to the other rooms start there.
        var ways = Plan.Rooms.Where(room => room != Plan.Hall).Select(room => room.Way).ToList();
        Assert.DoesNotContain("", ways);
        Assert.Equal(ways.Distinct(), ways);
    }

    /// Checks each direction by counting the doors that a player passes on his way to the room.
    [Theory]
    [InlineData("Living", "From the front door", 25, -1)]
    [InlineData("Study", "From the front door", 25, -1)]
    [InlineData("Kitchen", "From the front door", 25, -1)]
    [InlineData("Grading", "From the front door", 25, -1)]
    [InlineData("Living", "Downstairs, turn round", 12.5, 1)]
    [InlineData("Kitchen", "Downstairs, turn round", 12.5, 1)]
    [InlineData("Study", "Downstairs", 12.5, -1)]
    [InlineData("Grading", "Downstairs", 12.5, -1)]
    [InlineData("Bedroom", "Upstairs", 17.5, 1)]
    [InlineData("GuestRoom", "Upstairs", 17.5, 1)]
    [InlineData("DressingRoom", "Upstairs", 17.5, 1)]
    [InlineData("Bathroom", "Upstairs, turn round", 17.5, -1)]
    [InlineData("FosterRoom", "Upstairs, turn round", 17.5, -1)]
    [InlineData("SweetsRoom", "Upstairs, turn round", 17.5, -1)]
    public void A_direction_is_true_for_a_player_who_walks_there(string room, string from, double start, int north)
    {
        const double West = 6,
            East = 10;
        var door = Plan.Doors.Single(door => door.Called?.ToString() == room);
        var passed = Plan
            .Doors.Where(other => other.Storey == door.Storey && other.X == door.X && (other.Z - start) * north > 0)
            .OrderBy(other => (other.Z - start) * north)
            .ToList();
        var side = door.X == (north > 0 ? East : West) ? "right" : "left";
        var which = passed.IndexOf(door);
        string[] counts = [.. which == passed.Count - 1 ? ["last"] : Array.Empty<string>(), new[] { "first", "second", "third" }[which]];
        var plan = Plan.Rooms.Single(plan => plan.Name == room);
        Assert.Contains(
            from.StartsWith("Downstairs") ? plan.WayDown : plan.Way,
            counts.Select(count => $"{from}: {count} door on the {side}")
        );
    }

    /// After the text of the hint, the page adds directions to where the thing really is.
    [Fact]
    public void In_each_step_of_each_level_the_hint_tells_the_way_to_the_place_that_it_names()
    {
        // He stands in the hall, because elsewhere the hint page leaves out directions that begin at a door of the house.
        Pilot.Plays("Ep3Lvl5Moustache").Stands(new(8, 0, 20));
        (string Called, string[] Ways)[] places =
        [
            .. Plan.Rooms.Select(room => (room.Called, new[] { room.Way })),
            ("the front garden", [""]),
            // Things that lean against the shed or the sauna get the directions to that hut.
            ("the back garden", ["", Plan.Shed.Way, Plan.Sauna.Way]),
            ("the side garden", ["Facing the front door: on the right"]),
        ];
        string[] wrong =
        [
            .. from path in Resources.Templates
            where path.StartsWith("Levels/")
            let level = Resources.Get<SceneObject>(path)!
            let data = level.Get<LevelData>()!
            from step in level
                .Get<LevelSteps>()!
                .steps.Select((step, i) => (step.firstTarget, step.targetCount, Hints: data.contexualHints[i]))
            from target in data.footstepsTargetItems.Skip(step.firstTarget).Take(step.targetCount)
            // Other targets get their position only when the level begins.
            where target.Position != Vector3.Zero
            from hint in step.Hints.hints.Where(hint => hint.tellsWay)
            let named = Array.Find(places, place => hint.hint.StartsWith(HintManager.Where + place.Called))
            let way = Helps.Hub.hintManager.whereabouts.WayTo(target.Position)
            where named.Called != null && !named.Ways.Contains(way.TrimStart('.', ' '))
            select $"{path}, {step.Hints.contextInfo}: {hint.hint}{way}",
        ];
        Assert.True(wrong.Length == 0, string.Join('\n', wrong));
    }

    /// The hint stays on the screen, so it must still help a player who has found the room.
    [Fact]
    public void No_hint_costs_a_star_and_names_only_a_room_or_garden()
    {
        string[] places =
        [
            .. Plan.Rooms.Select(room => room.Called),
            "the front garden",
            "the back garden",
            "the side garden",
            "the drive",
        ];
        string[] poor =
        [
            .. from path in Resources.Templates
            where path.StartsWith("Levels/")
            from step in Resources.Get<SceneObject>(path)!.Get<LevelData>()!.contexualHints
            from hint in step.hints
            where hint is { costToReveal: > 0, needsFirst: "" } && places.Contains(hint.hint.Replace(HintManager.Where, ""))
            select $"{path}, {step.contextInfo}: {hint.hint}",
        ];
        Assert.True(poor.Length == 0, string.Join('\n', poor));
    }
}
