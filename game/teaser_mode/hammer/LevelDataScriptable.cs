/// <summary>The levels of the hammer game by number; the record at 0 is never played.</summary>
public class LevelDataScriptable : Asset
{
    public List<LevelInfo> MiniGameInfo = [];
}

public class LevelInfo
{
    /// <summary>How many seconds somebody stays up out of a hole.</summary>
    public float characterStayTime;
}
