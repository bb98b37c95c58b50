using Gloomhall_5;

namespace Tests.Player;

/// What the player throws, and the teacher who gets it.
public class ThrowTests
{
    static GameManager Hub => GameManager.Instance!;

    [Theory]
    [InlineData("CAKE", true, true)]
    [InlineData("TOMATO", true, true)]
    [InlineData("SALT", false, false)]
    public void What_can_hit_her_is_thrown_at_her_and_nothing_else(string item, bool isOffered, bool isGone)
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").Waits(seconds: 8);
        var she = Hub.neighbourController!;
        var thing = Resources.Clone($"ItemsToSpawn/{item}")!.Get<ItemCollection>()!;
        thing.SetChildToPlayer();
        Hub.inventoryManager!.AddToInventory(thing, false);

        // Behind her back, within arm's reach of a throw.
        Hub.player!.Position = she.Position - she.Object.Forward with { Y = 0 } * 2;
        pilot.LooksAt(World.AllWithTag(Constant.TAG.FACE)[0]).Waits(0.2f);
        Assert.Equal(isOffered, Hub.playerController!.interactionWithView!.IsDetected);
        if (!isOffered)
            return;
        pilot.Presses(Key.E).Waits(seconds: 1.2f);
        Assert.Equal(isGone, !thing.Exists());
    }
}
