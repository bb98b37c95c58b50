/// <summary>One hole of the hammer game while it is open: somebody comes up, looks around, and goes down again,
/// with or without a bump.</summary>
public class CharacterCreator : Component, IPointerTarget
{
    // csharpier-ignore
    public enum Characters { DameVorla, OtherCharacter1, OtherCharacter2, OtherCharacter3, OtherCharacter4, OtherCharacter5, OtherCharacter6 }

    const float SinkSeconds = 0.25f;

    /// How many seconds the hole stays empty after the teacher. Otherwise a blow meant for her would hit whoever comes up next.
    const float EmptyAfterHer = 0.7f;

    /// <summary>Indexed by <see cref="Characters"/>; each has a <see cref="MoveTween"/> from below the hole to above it.</summary>
    public SceneObject[] players = [];

    [Required]
    public LevelDataScriptable MiniGameLevelInfo = null!;

    public HammerController? hammerController;

    [Fresh]
    public Characters characters;

    float moveUpTime,
        emptyUntil;

    public SceneObject selectedPlayer => players[(int)characters];

    /// <summary>True while somebody who hasn't been hit looks out of the hole.</summary>
    public bool CanBeHit => Object.Active && Get<Collider>()!.Enabled;

    /// <summary>Lets somebody come up, unless somebody is already up, or the teacher has only just gone.</summary>
    public void Open()
    {
        if (Time.Now >= emptyUntil)
            Object.Active = true;
    }

    protected override void OnEnabled()
    {
        var holes = PopUpPointsController.instance!;
        characters = holes.isTeacherCall ? Characters.DameVorla : (Characters)Chance.Between(0, players.Length);
        holes.isTeacherCall = false;
        selectedPlayer.Get<MoveTween>()!.time = moveUpTime = Chance.Between(0.15f, 0.3f);
        selectedPlayer.Active = true;
        selectedPlayer.Get<Animator>()!.Set("isHit", false);
        Squeezes(true);
        Get<Collider>()!.Enabled = true;
        Run(Return());
    }

    IEnumerator<Wait> Return()
    {
        yield return Wait.Seconds(moveUpTime);
        Squeezes(false);
        yield return Wait.Seconds(MiniGameLevelInfo.MiniGameInfo[MiniGameControllers.Level].characterStayTime);
        Get<Collider>()!.Enabled = false;
        yield return Wait.For(Run(Sink(SinkSeconds)));
    }

    void IPointerTarget.PointerDown()
    {
        if (!CanBeHit || Time.Scale == 0 || MiniGameControllers.instance is not { IsOver: false } round)
            return;
        Get<Collider>()!.Enabled = false;
        StopAll();
        Run(Hit());

        var isTeacher = characters == Characters.DameVorla;
        hammerController?.ActivateHammer(isTeacher ? 1 : 0);
        if (isTeacher)
            round.SetScore(round.hits + 1);
        else
            round.CheckWrongHits();
    }

    /// On the way through the hole, the arms are kept close to the body; otherwise the hands would go through the boards beside it.
    void Squeezes(bool isMoving) => selectedPlayer.Get<Animator>()!.Set("isMoving", isMoving);

    IEnumerator<Wait> Hit()
    {
        Squeezes(false);
        selectedPlayer.Get<Animator>()!.Set("isHit", true);
        yield return Wait.Seconds(moveUpTime + 0.25f);
        yield return Wait.For(Run(Sink(1)));
    }

    IEnumerator<Wait> Sink(float seconds)
    {
        Squeezes(true);
        var down = new TweenOptions
        {
            Time = seconds,
            Ease = Ease.OutQuad,
            Local = true,
        };
        Tween.Move(selectedPlayer, selectedPlayer.Get<MoveTween>()!.StartPos, down);
        yield return Wait.Seconds(seconds);
        selectedPlayer.Active = false;
        if (characters == Characters.DameVorla)
            emptyUntil = Time.Now + EmptyAfterHer;
        Object.Active = false;
    }
}
