using static InLevel;

public enum EnterenceType
{
    door = 1,
    window,
}

/// <summary>Notices which door or window the player comes in by. The teacher remembers it.</summary>
public class PlayerEnterenceTracker : Component
{
    /// <summary>In one level everybody has to come in by this window, so there the teacher doesn't remember it and lock it.</summary>
    const int ForgivenWindow = 12;

    public EnterenceType enterenceType = EnterenceType.door;

    /// <summary>Index among the doors or windows that can be locked.</summary>
    public int enterenceId;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER || CentralVariables.GAME_TYPE != CentralVariables.gType.single)
            return;
        var memory = Hub.levelSpawner;

        if (enterenceType == EnterenceType.window)
        {
            var isForgiven = enterenceId == ForgivenWindow && memory.currentLevelObject?.Name == "ItchingPowderLevel(Clone)";
            if (!isForgiven && !memory.windowsUsedForPlayerEnterance.Exists(w => w.windowIndex == enterenceId))
                memory.windowsUsedForPlayerEnterance.Add(new() { windowIndex = enterenceId, isPlaceTrap = true });
        }
        else if (enterenceType == EnterenceType.door)
        {
            if (!memory.doorsUsedForPlayerEnterance.Exists(d => d.doorIndex == enterenceId))
                memory.doorsUsedForPlayerEnterance.Add(
                    new()
                    {
                        doorIndex = enterenceId,
                        doorkeyColor = (doorKeyColor)Chance.Between(0, 3),
                        isPlaceTrap = true,
                    }
                );
        }
        if (Get<Collider>() is { } volume)
            volume.Enabled = false;
    }
}
