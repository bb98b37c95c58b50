/// <summary>Opens the holes of the hammer game: random heads in waves that get quicker as the clock runs down,
/// and in between Dame Vorla at a steady beat.</summary>
public class PopUpPointsController : Component
{
    public static PopUpPointsController? instance
    {
        get => field.IfExists();
        private set;
    }

    public SceneObject[] popUpPoints = [];

    /// <summary>True if the next hole that opens must show Dame Vorla.</summary>
    [Fresh]
    public bool isTeacherCall;

    float popUpRepeatTime = 1.5f;

    protected override void OnWake() => instance ??= this;

    protected override void OnStart()
    {
        Run(Waves());
        Every(nameof(SetActiveDameVorla), 3, 0.75f);
    }

    IEnumerator<Wait> Waves()
    {
        yield return Wait.Seconds(0.1f);
        while (true)
        {
            for (var activePopPoints = Chance.Between(1, 4); activePopPoints > 0; activePopPoints--)
                Chance.Of(popUpPoints).Get<CharacterCreator>()!.Open();
            popUpRepeatTime = MiniGameControllers.instance!.remainingTime switch
            {
                > 23 => 1,
                > 13 and < 23 => 0.75f,
                < 13 => 0.5f,
                _ => popUpRepeatTime,
            };
            yield return Wait.Seconds(popUpRepeatTime);
        }
    }

    public void SetActiveDameVorla()
    {
        for (var tries = 0; tries < popUpPoints.Length; tries++)
        {
            if (Chance.Of(popUpPoints) is not { Active: false } hole)
                continue;
            isTeacherCall = true;
            hole.Active = true;
            return;
        }
    }
}
