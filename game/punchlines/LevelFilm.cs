using Gloomhall_5;
using static InLevel;

/// <summary>The punchline that ends a level. It fills the screen,
/// the teacher follows only its beats, and the player can only watch.</summary>
/// <remarks>A film with a caption that announces bad news is a loss. Any other is a win, which counts from the first frame on.</remarks>
public class LevelFilm : Punchline
{
    /// <summary>Where the teacher stands when the film begins. If null, she stays where she is.</summary>
    public SceneObject? mark;

    /// <summary>The caption of a loss; null if the film is a win.</summary>
    public CaptionBeat? BadNews => beats.OfType<CaptionBeat>().FirstOrDefault();

    protected override void SetStage()
    {
        StopHer(Hub.neighbourController);
        Hub.wayPointMovement.TakeScreen(this);
        // Nothing gives the screen back after this film, not even its end.
        Hub.wayPointMovement.ActionForFullScreenCinematics(isLevelEnding: true);
        Hub.mhud.Assistant.Active = false;
        // A message left over from the interrupted chase would cover the film.
        Toast.current?.Withdraw();
        Hub.levelFail.advice = BadNews?.advice ?? "";
        if (BadNews == null)
            Hub.mhud.KeepWin();
        // The film doesn't show the player, so the item in his hands would hang in the air.
        Hub.playerController?.itemsHolder.itemsHolderTransform.Active = false;
        // Removes the effects in front of the player's eyes, because the film no longer shows what he sees.
        Hub.HideShockEffect();
        Hub.HideHurtEffect();
        Hub.mhud.BombExplosionEffect.Active = false;
        // A level's own button, or a lesson's sign, would cover the film.
        foreach (var sheet in Hub.levelSpawner.currentLevelObject?.Object.AllInChildren<Canvas>() ?? [])
            if (!sheet.Object.IsInside(Object))
                sheet.Enabled = false;
        foreach (var model in World.FindAll<Model>())
            model.Highlight = Color.Clear;
        // Detaches the camera from the teacher. Her cameras disappear a few steps
        // before the next scene appears, and the film's last image must stay until then.
        camera!.Object.Detach();
    }

    void StopHer(NeighbourController she)
    {
        var route = she.wayPointMovement;
        she.StopContinuousChase();
        she.DisableLineOfSight();
        she.Begin(Doing.Performing);
        route.StopAll();
        she.NavAgent.Enabled = false;
        if (she.InChildren<EnemyObservence>() is { } attention)
            attention.Object.Active = false;
        she.enemyAnimationEvents.DisableAllHoldingItems();
        she.EnemyAnimator.Speed = 1;
        she.animationController.ChangeFaceAnimation(Enemy_Face_States.IdleFace);
        she.EnemyAnimator.Get<Figure>()!.LooksAt = null;
        Tween.Stop(she.Object);
        Tween.Stop(route.body);
        route.body.LocalAngles = default;
        if (mark.Exists())
            she.Object.MoveTo(mark.Position, mark.Rotation);
    }
}
