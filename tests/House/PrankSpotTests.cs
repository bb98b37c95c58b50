/*
 * Tests the spots where a player sets a prank, finds something or is noticed. Most tests build one
 * bare spot by hand with Spot, place it in the house and work it through Tap, which walks the
 * player in and clicks the button. The tests of the wall pictures play real levels instead,
 * because there the direction of his look decides what he is offered. Objects made by Hidden start
 * switched off, so finding one active means that the spot under test switched it on.
 */
using Content.HouseParts;
using static Tests.AtHome;

namespace Tests;

/// <summary>The things that levels bring into the house, each with a button of its own.</summary>
public class PrankSpotTests
{
    static readonly Vector3 there = new(8, 0, 30),
        away = new(8, 0, 35);

    static GameManager Hub => GameManager.Instance!;

    static SceneObject Hidden(string name) => World.Place(new SceneObject(name) { Active = false });

    /// <summary>
    /// Wires a spot as a level would: a volume to step into, its collider and a hidden button. The
    /// volume has to exist before Get can return its collider, and the object enters the world only
    /// once everything is connected.
    /// </summary>
    static T Spot<T>(T spot)
        where T : Interactable
    {
        var place = new SceneObject("Spot") { LocalPosition = there };
        Parts.Volume(place, new(0, 1, 0), new(2));
        spot.objCol = place.Get<Collider>();
        spot.interactionBtn = Hidden("Button");
        spot.interactionBtn.Add<Button>();
        place.Add(spot);
        World.Place(place);
        return spot;
    }

    /// <summary>
    /// He steps away first, so that each tap is a fresh entry even if he already stood at the spot.
    /// The click is invoked on the button itself, so its place on the screen does not matter.
    /// </summary>
    static void Tap(Pilot pilot, Interactable spot)
    {
        pilot.Stands(away).Stands(there).WaitsUntil(() => spot.interactionBtn!.Active, 2);
        spot.interactionBtn!.Get<Button>()!.OnClick.Invoke();
        pilot.Waits(0.2f);
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(50, false)] // the wall beside it
    public void Only_a_player_who_looks_at_a_wall_can_spray_it(float aside, bool isOffered)
    {
        var wall = new Vector3(6.13f, 4.65f, 17);
        var pilot = Pilot.Plays("Ep1Lvl8Spray").WatchesTheOpening().Stands(new(-7.4f, 0.02f, 5)).Taps("Take the spray paint");
        pilot.Stands(new(7.2f, 3.2f, 17)).Waits(0.3f);
        // The flat direction to the wall, turned by the given angle. He stands only about 1.07
        // from it, so both cases are equally near and only the look differs.
        var way = Vector3.Transform((wall - Hub.player!.Position) with { Y = 0 }, Turn.Yaw(aside));
        Hub.playerController!.cameraFollowExample.LookAlong(way);
        pilot.Waits(0.5f);
        Assert.Equal(isOffered, Hand.Find("Paint her as a donkey") != null);
    }

    /// From here, he sees all of the picture.
    [Theory]
    [InlineData("Ep1Lvl9Haunted", "Swap the paintings")]
    [InlineData("Ep1Lvl8Spray", "Paint her as a witch")]
    [InlineData("Ep1Lvl8Spray", "Paint her as a donkey")]
    [InlineData("Ep1Lvl8Spray", "Paint her in a rage")]
    public void A_thing_on_a_wall_can_be_used_from_two_steps_away(string level, string says)
    {
        const float Away = 2.2f;
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked();
        if (level == "Ep1Lvl8Spray")
            pilot.Stands(new(-7.4f, 0.02f, 5)).Taps("Take the spray paint").Waits(1.5f);
        var thing = pilot.Finds(says);
        // Goes 2.2 out from the picture and one unit down, then takes a walkable point near there.
        // If there is none, reading Value throws.
        var floor = Navigation.Nearest(thing.Position + thing.Forward * Away - Vector3.UnitY, 1)!.Value;
        pilot.Stands(floor).LooksAt(thing).Waits(0.5f).Sees(says, 0.5f).Presses(Key.E).Waits(0.5f);
        Assert.Null(Hand.Find(says));
    }

    [Theory]
    [InlineData("chair", 11)]
    [InlineData("ghost", 41)]
    [InlineData("bomb", 42)]
    [InlineData("window", 3)]
    public void A_spot_does_nothing_without_its_key_and_is_set_once_with_it(string kind, int key)
    {
        var pilot = Alone(away);
        var shown = Hidden("Prank");
        // All four kinds get the same key and the same hidden object, so one set of checks fits
        // them. An unknown kind would fall through to the window.
        var spot = Spot<Interactable>(
            kind switch
            {
                "chair" => new ChairWithPin
                {
                    DependencyObjectId = key,
                    objectsToEnable = [shown],
                    objectsEnableTime = [0],
                },
                "ghost" => new GhostPaperPlacement { DependencyObjectId = key, paper = shown },
                "bomb" => new BombPlacer { DependencyObjectId = key, target2 = shown },
                _ => new JamWindow { DependencyObjectId = key, hiddenObject = shown },
            }
        );
        // The button is offered even without the key, since Tap waits for it; only the click has
        // no effect.
        Tap(pilot, spot);
        Assert.False(shown.Active);

        Hub.AddKeyToInventory(key);
        Tap(pilot, spot);
        Assert.True(shown.Active);
        // Setting the prank must not leave him unable to move.
        Assert.True(Child.controller3DExample.movementSpeed > 0);
        pilot.Stands(away).Stands(there).Waits(1);
        Assert.False(spot.interactionBtn!.Active);
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(false, true, true)]
    [InlineData(true, false, false)]
    [InlineData(true, true, true)]
    public void Every_cupboard_opens_but_only_the_right_bedside_table(bool isTable, bool holdsIt, bool opens)
    {
        var pilot = Alone(away);
        var spot = isTable ? new sideTable() : new Chokey();
        spot.targetChokey = holdsIt;
        spot.pics = Hidden("Pictures");
        spot.door = World.Place(new SceneObject("Door"));
        Tap(pilot, Spot(spot));
        pilot.Waits(1.5f);
        // The pictures appear only where they were put, while the door stays shut only for a table
        // without them.
        Assert.Equal((holdsIt, opens), (spot.pics.Active, spot.door.Angles.Y > 80));
    }

    [Fact]
    public void A_tool_flies_to_him_and_is_gone()
    {
        var pilot = Alone(away);
        var tool = World.Place(new SceneObject("Tool") { LocalPosition = there + Vector3.UnitX * 2 });
        Tap(pilot, Spot(new ToolCollection { mObject = tool }));
        pilot.WaitsUntil(() => !tool.Active, 2);
        // The tool starts at x 10 and he stands at 8, so it must vanish near 9, short of him.
        Assert.Equal(there.X + 1, tool.Position.X, 0.2f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_squeaky_toy_loses_the_level_unless_it_is_won(bool isWon)
    {
        var pilot = Alone(away);
        Hub.neighbor.Active = true;
        var toy = new SceneObject("Toy") { LocalPosition = there };
        Parts.Volume(toy, default, new(1));
        toy.Add<LevelFailPoint>();
        World.Place(toy);
        // The win is declared before he touches the toy, so the touch must not turn it into a
        // loss.
        if (isWon)
            Hub.mhud.ShowLevelWin();
        Child.Position = there;
        _ = isWon ? pilot.Wins(15) : pilot.Loses(15);
    }

    [Theory]
    [InlineData(27, true)]
    [InlineData(23.5f, false)]
    public void A_camera_sees_him_in_the_open_and_not_through_a_wall(float z, bool sees)
    {
        var seen = false;
        var pilot = Alone(new(12, 0, 45));
        var camera = new SceneObject("Camera eye") { LocalPosition = new(10.9f, 0.4f, z) };
        Parts.Volume(camera, default, new(4, 3, 14));
        var eye = camera.Add(
            new PlayerDetection
            {
                detectionDistance = 8,
                layersToRaycast = ~(1 << Layers.IgnoresRays),
                eventOnDetection = new(),
            }
        );
        eye.eventOnDetection!.AddListener(() => seen = true);
        World.Place(camera);
        pilot.Stands(new(10.9f, 0, 29.5f)).Waits(2);
        // He is detected in both cases, 2.5 and 6 away and within the distance of 8. Only the ray
        // to him differs, so a miss is due to the wall and not to the range.
        Assert.Equal((true, sees), (eye.isDetecting, seen));
    }
}
