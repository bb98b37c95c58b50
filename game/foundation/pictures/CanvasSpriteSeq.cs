/// <summary>Plays a sequence of pictures in a loop. When switched on again, it continues where it stopped.</summary>
public class CanvasSpriteSeq : Component
{
    public Image? img;
    public Picture?[] sequenceSprites = [];
    public float waitBetweenSequence = 0.1f;

    /// <summary>After this many seconds, there is one extra change of picture between the regular ones.</summary>
    public float duration;

    public int index;

    protected override void OnEnabled()
    {
        Every(nameof(Animate), waitBetweenSequence, waitBetweenSequence);
        Later(nameof(Animate), duration);
    }

    protected override void OnDisabled() => Cancel(nameof(Animate));

    public void Animate()
    {
        if (sequenceSprites.Length == 0 || !img.Exists())
            return;
        img.Picture = sequenceSprites[index];
        index = (index + 1) % sequenceSprites.Length;
    }

    public void Hide() => Object.Active = false;
}
