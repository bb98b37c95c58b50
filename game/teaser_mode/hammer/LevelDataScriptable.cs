/// <summary>The levels of Bonkfest by number; the record at 0 is never played.</summary>
public class LevelDataScriptable : Asset
{
    public List<LevelInfo> MiniGameInfo = [];
}

public class LevelInfo
{
    /// <summary>How many seconds somebody stays up.</summary>
    public float characterStayTime;
}
