using static InLevel;

namespace Gloomhall_5;

/// <summary>A padlock: the key of its colour springs it, and it falls.</summary>
public abstract class Padlock : ItemPlacer
{
    /// <summary>How an open shackle stands.</summary>
    public Vector3 LockOpenAngle;

    /// <summary>The shackle hangs on its body.</summary>
    protected void Spring(int bodies)
    {
        // While it falls it must not use up a second key.
        isInteractable = false;
        if (Get<Body>() == null)
            Object.Add<Body>();
        for (var i = 0; i < Math.Min(bodies, Object.ChildCount); i++)
            if (Object.Child(i) is { ChildCount: > 0 } body)
                body.Child(0).LocalAngles = LockOpenAngle;
    }

    protected void Fall()
    {
        Hub.soundManager.PlaySound(SoundManager.SoundEfect.LOCKOPENSOUND);
        Object.Detach();
        Run(Vanish());
    }

    IEnumerator<Wait> Vanish()
    {
        if (TutorialsHandler.instance is { currentTutorial: TutorialType.USE_ITEM_TUTORIIAL } lessons)
            lessons.CompleteCurrentTutorials();
        yield return Wait.Seconds(1);
        Object.Active = false;
    }
}
