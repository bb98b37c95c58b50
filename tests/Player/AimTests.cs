using Gloomhall_5;

namespace Tests;

/// What the use button offers while the crosshair is near a small thing.
public class AimTests
{
    static GameManager Hub => GameManager.Instance!;

    [Fact]
    public void A_coin_on_the_floor_need_not_be_hit_exactly()
    {
        var pilot = AtHome.Alone(new(8, 0, 30));
        var floor = Hub.player!.Position;
        var ahead = Hub.player.Forward with { Y = 0 };
        Vector3 side = new(-ahead.Z, 0, ahead.X);
        var coin = Lies(floor + ahead * 1.5f);
        var mark = World.Place(new SceneObject("Mark"));

        // He can take the coin while he looks a little past it in any direction, but not if he plainly means something else.
        Assert.Equal(
            "yes yes yes yes yes no no",
            string.Join(
                " ",
                new[] { default, side, -side, ahead, -ahead }
                    .Select(to => Offers(coin, to * 0.13f))
                    .Append(Offers(coin, side * 0.45f))
                    .Append(Offers(coin, ahead * -0.7f))
            )
        );

        // Of two coins he gets the one nearer to the crosshair.
        var other = Lies(coin.Position + side * 0.3f);
        Assert.Equal("yes no", $"{Offers(other, side * -0.1f)} {Offers(coin, side * 0.2f)}");
        other.Object.Destroy();

        // What hides a coin from his eyes also keeps it from his hand.
        var box = new SceneObject("Box") { Position = Vector3.Lerp(coin.Position, Camera.Main!.Position, 0.3f) };
        World.Place(box.Add(new BoxCollider { Size = new(0.3f) }).Object);
        Assert.Equal("no", Offers(coin, side * 0.13f));
        box.Destroy();

        // A larger thing is no harder to get hold of.
        var trap = Lies(floor - ahead * 1.5f, ItemName.BEAR_TRAP);
        var edge = trap.objectCollider!.WorldBounds.Size.X / 2;
        Assert.Equal("yes no", $"{Offers(trap, side * (edge + 0.1f))} {Offers(trap, side * (edge + 0.4f))}");

        Offers(coin, side * 0.13f);
        pilot.Presses(Key.E).Waits(1.2f);
        Assert.True(Hub.inventoryManager.IsItemInInventory(ItemName.GOLD_COIN));

        string Offers(ItemCollection thing, Vector3 beside)
        {
            mark.Position = thing.Position + beside;
            pilot.LooksAt(mark).Waits(0.25f);
            return Hub.playerController!.interactionWithView is { Use: Use.Thing } eyes && eyes.interactableItem == thing ? "yes" : "no";
        }
    }

    [Fact]
    public void A_thing_on_the_shed_can_be_taken_from_as_far_away_as_one_on_the_ground()
    {
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").WaitsUntil(() => Input.IsCaptured, within: 60);
        var crowbar = World.FindAll<ToolCollection>().First(tool => tool.Name == "Take the crowbar").Object;
        pilot.Stands(crowbar.Position with { Y = 0 } + new Vector3(0.5f, 0, 2.6f)).LooksAt(crowbar).Waits(0.3f).Presses(Key.E).Waits(2.5f);
        Assert.True(ToolInHand.IsAnyShown);
    }

    [Theory]
    [InlineData("Ep4Lvl2Jello", "Take her bath salts", ItemName.SALT_JAR)]
    [InlineData("Ep4Lvl5Chilli", "Pick the chilli", ItemName.CHILLISAUCE)]
    [InlineData("Ep4_FireHazard", "Take the matches", ItemName.MATCH_BOX)]
    [InlineData("Ep4Lvl1Ghost", "Take the stink bomb", ItemName.STINKBOMB)]
    public void A_tool_is_seen_in_his_hand(string level, string says, ItemName look)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked();
        pilot.Taps(says).Waits(2.5f);
        Assert.True(Hub.playerController!.itemsHolder.GetItemByItemName(look)?.itemObject is { ActiveInScene: true });
    }

    static ItemCollection Lies(Vector3 at, ItemName name = ItemName.GOLD_COIN)
    {
        var thing = Resources.Clone($"ItemsToSpawn/{name}")!;
        thing.Position = at;
        return thing.Get<ItemCollection>()!;
    }
}
