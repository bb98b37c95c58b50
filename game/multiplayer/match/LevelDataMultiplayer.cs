using static CentralVariables;

/// <summary>Hides the three gift boxes somewhere else for each match; only the thief knows where.</summary>
public class LevelDataMultiplayer : Component
{
    public SceneObject[] mCollectable = [];

    /// <summary>The children of each entry are the four possible places for its box.</summary>
    [Beside(nameof(mCollectable))]
    public SceneObject[] relocatePositions = [];

    /// <summary>Things that only the thief can take.</summary>
    public SceneObject[] StealObj = [];

    public SceneObject[] RoomEnterCollider = [];
    public string[] Objective = [];

    /// <returns>The text of the objective.</returns>
    public string SpawnLevel()
    {
        foreach (var entrance in RoomEnterCollider)
            entrance.Active = false;
        if (GAME_MODE == MP_MODE.Theif)
            HideBoxes();
        return Objective[0];
    }

    void HideBoxes()
    {
        foreach (var thing in StealObj)
        {
            thing.Active = true;
            thing.Get<BoxCollider>()!.Enabled = true;
        }
        var place = Constant.GiftBoxLocationIndex[0] = Chance.Between(0, 39) / 10;
        for (var box = 0; box < mCollectable.Length; box++)
        {
            mCollectable[box].Position = relocatePositions[box].Child(place).Position;
            Constant.LogDesignEvent($"Multiplayer:{box + 1}_GiftboxPlaced:{place}");
        }
    }
}
