/*
 * Sends the guest across the level with the teacher switched off, and checks that exactly one door
 * that was shut at the start stands open once he has arrived.
 */
namespace Tests;

public class PudrickTests
{
    [Fact]
    public void Doors_open_for_Pudrick_and_he_never_shuts_them()
    {
        var pilot = Pilot.Plays("Ep4_FireHazard").WatchesTheOpening().IsOverlooked();
        var guest = World.WithTag(Constant.TAG.Halvric)!.Get<Agent>()!;
        GameManager.Instance!.neighbor.Active = false;
        // Doors that are open already are left out of the count later.
        var before = World.FindAll<DoorManual>().Where(door => door.isOpen).ToList();
        guest.Speed = 2;
        guest.Destination = new(8, 0, 20);
        pilot.WaitsUntil(() => Vector3.Distance(guest.Position, guest.Destination) < 1, within: 30).Waits(2);
        Assert.Single(World.FindAll<DoorManual>().Where(door => door.isOpen).Except(before));
    }
}
