/// <summary>A door that only the teacher opens, in some levels.</summary>
[Spare("EnemyDoorInteraction and DoorController open doors for her, and make them solid again")]
public class InteractAsDoorOnNeighbour : Component
{
    public List<int> levelsForActivation = [];
    public float closeTime,
        openTime;
    public Vector3 closeValue,
        openValue;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && levelsForActivation.Contains(Constant.CurrLevel))
            Run(OpenDoor());
    }

    /// <summary>
    /// Only the tag is checked here, so her leaving turns the door to closeValue in levels outside
    /// the list too.
    /// </summary>
    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY)
            Run(CloseDoor());
    }

    public IEnumerator<Wait> OpenDoor() => Swing(0.8f, openValue, openTime);

    public IEnumerator<Wait> CloseDoor() => Swing(1, closeValue, closeTime);

    /// <summary>
    /// Each call waits on its own and cancels no other. If she enters and leaves 0.1 seconds later,
    /// opening starts at 0.8 seconds and closing at 1.1, so the closing turn still comes last.
    /// </summary>
    IEnumerator<Wait> Swing(float delay, Vector3 angles, float seconds)
    {
        yield return Wait.Seconds(delay);
        Tween.Rotate(Object, angles, new() { Time = seconds, Local = true });
    }
}
