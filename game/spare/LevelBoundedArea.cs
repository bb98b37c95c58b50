/// <summary>Marks as closed the doors that the first levels don't need.</summary>
[Spare("Nothing reads what it stores")]
public class LevelBoundedArea : Component
{
    public SceneObject?[] doorsLevel1 = [],
        doorsLevel2 = [],
        doorsLevel3 = [],
        doorsLevel4 = [];

    protected override void OnStart()
    {
        if (Constant.currentEpisode != 1)
            return;
        SceneObject?[][] byLevel = [doorsLevel1, doorsLevel2, doorsLevel3, doorsLevel4];
        // Levels count from 1 and the array from 0, so level 2 picks doorsLevel2 at index 1. Level
        // 5 gives index 4, which yields null and then an empty list, so no door is marked.
        foreach (var each in byLevel.ElementAtOrDefault(PreferenceManager.getCurrentLevel() - 1) ?? [])
            if (each?.Get<DoorManual>() is { } door)
                door.isClosedDoor = true;
    }
}
