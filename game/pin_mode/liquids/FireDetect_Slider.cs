namespace PullTheString;

/// <summary>Raises its event when enough embers have fallen on it, and again for each further ember.</summary>
public class FireDetect_Slider : Component, IHearsDrops
{
    public int i;
    public int CountToFireEvent = 1;
    public SceneEvent InFireEvent = new();

    public void Touched(Drop drop)
    {
        if (drop.Tag == PinTags.Fire && ++i >= CountToFireEvent)
            InFireEvent.Invoke();
    }
}
