namespace Gloomhall_5;

/// <summary>The dinner gong. Its disc, the first child, trembles while it booms.</summary>
public class GongStrike : Plaything
{
    public AudioClip? EnabledObjectSound;
    public SceneObject? EnabledObject;
    public bool isGongStriked;

    protected override void Answer() => ShakeGong();

    public void ShakeGong() => Tween.ShakeRotation(Object.Child(0), new(2.5f), Over(1.5f));
}
