using static InLevel;

/// <summary>Lets a chain of lessons begin at a quiet moment:
/// not over a film or a panel, not in a chase, and only in the right place.</summary>
public class LessonStart : Component
{
    /// <summary>How near the player must come, in metres; 0 is anywhere.</summary>
    public float within;

    /// <summary>How far the teacher must be from the player, in metres.</summary>
    public float herDistance;

    /// <summary>Seconds of quiet before the lessons begin.</summary>
    public float after;

    /// <summary>A player who has done this step before doesn't get these lessons.</summary>
    public Gloomhall_5.TutorialType learnt;

    public SceneEvent onBegin = new();

    float quietFor;

    /// Late, so that lessons begin in the same step in which a film ends.
    /// Otherwise the player would see all buttons for a moment, and could press one that the lesson takes away.
    protected override void OnLateFrame()
    {
        var isThere = within == 0 || Hub.player is { } player && Vector3.Distance(player.Position, Position) <= within;
        quietFor = isThere && HUD.Instance is { IsQuiet: true } && (herDistance == 0 || SheIsAway) ? quietFor + Time.Delta : 0;
        if (quietFor > after)
            Begin();
    }

    bool SheIsAway => Vector3.Distance(Hub.neighbor.Position, Hub.player!.Position) >= herDistance;

    public void Begin()
    {
        Enabled = false;
        if (learnt == Gloomhall_5.TutorialType.NONE || !PreferenceManager.IsGivenTutorialPerformed(learnt))
            onBegin.Invoke();
    }
}
