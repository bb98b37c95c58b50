// Places and things that win a level when somebody comes to them. Only the first call of the win counts.

/// <summary>She comes here, and what she should find is there.</summary>
public class Finish : Component
{
    public SceneObject? reached, show;
    public HUD? mhud;

    protected override void OnStart() => mhud = LevelEnd.Hud;

    protected override void ContactBegan(Collider other)
    {
        if (other.Name == "Neighbor" && reached is { ActiveInScene: true }) Run(Win());
    }

    IEnumerator<Wait> Win()
    {
        yield return Wait.Seconds(5);
        mhud?.ShowLevelWin();
    }
}

/// <summary>She stands where the chandelier comes down.</summary>
public class End : Component
{
    public Body? chandler;
    public HUD? mhud;

    protected override void OnStart() => (mhud, chandler) = (LevelEnd.Hud, World.WithTag("Chandler")?.Get<Body>());

    protected override void ContactBegan(Collider other)
    {
        if (other.Name == "Neighbor" && chandler is { HasGravity: true }) mhud?.ShowLevelWin();
    }
}

/// <summary>The player has got away.</summary>
public class LevelWin : Component
{
    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER) return;
        LevelEnd.Hud?.ShowLevelWin();
        Object.Active = false;
    }
}

/// <summary>She comes here, and after a while that is that.</summary>
public class ShowLevelEnd : Component
{
    public float delay = 3;

    protected override void OnEnabled() => Constant.dontShowAppOpenAd = true;
    protected override void OnDisabled() => Constant.dontShowAppOpenAd = false;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY) Later(nameof(ShowEnd), delay);
    }

    public void ShowEnd() => LevelEnd.Hud?.ShowLevelWin();
}

/// <summary>The player has found her secret, and takes a picture of it.</summary>
public class CheckPoint : Component
{
    public SceneObject? flashCam;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER) return;
        if (Get<BoxCollider>() is { } box) box.Enabled = false;
        if (flashCam.Exists()) Later(nameof(EnableCam), 1);
        LevelEnd.Hud?.ShowLevelWin();
    }

    public void EnableCam()
    {
        if (flashCam.Exists()) flashCam.Active = true;
    }
}

/// <summary>Her car has had it, and she climbs out.</summary>
public class RespawnEnemy : Component
{
    public new SceneObject? Position;
    public SceneObject? Enemy;
    public AudioClip? clip;

    protected override void OnStart() => Enemy = GameManager.Instance?.neighbor ?? World.WithTag(Constant.TAG.ENEMY);

    protected override void ContactBegan(Collider other)
    {
        if (other.Name != "Car" || !Enemy.Exists()) return;
        if (Position != null) Enemy.Position = Position.Position;
        Enemy.Active = true;
        Later(nameof(FinishLevel), 10);
    }

    public void FinishLevel() => LevelEnd.Hud?.ShowLevelWin();
}

/// <summary>Tapped from near enough: the last of her sweets are his.</summary>
public class CoffeeDrink : Component, IPointerTarget
{
    const float ArmsReach = 3;

    public float dis;

    public void PointerDown()
    {
        if (Time.Scale <= 0 || World.WithTag(Constant.TAG.PLAYER) is not { } player || Vector3.Distance(player.Position, Position) > ArmsReach) return;
        Position -= Object.Forward;
        Time.Scale = 0;
        LevelEnd.Hud?.ShowLevelWin();
    }
}

/// <summary>She is gone, and something else comes to life.</summary>
public class HideEnemy : Component
{
    public bool once;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY || once) return;
        once = true;
        other.Object.Active = false;
        if (Get<Animator>() is { } animator) animator.Enabled = true;
    }
}

/// <summary>Sends her on to another place.</summary>
public class HitDameVorla : Component
{
    public SceneObject? FinalPoint;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.ENEMY && FinalPoint != null && other.Get<Agent>() is { } agent) agent.Destination = FinalPoint.Position;
    }
}

/// <summary>Marks the doors that the first levels don't need.</summary>
public class LevelBoundedArea : Component
{
    public SceneObject?[] doorsLevel1 = [], doorsLevel2 = [], doorsLevel3 = [], doorsLevel4 = [];

    protected override void OnStart()
    {
        if (Constant.currentEpisode != 1) return;
        SceneObject?[][] byLevel = [doorsLevel1, doorsLevel2, doorsLevel3, doorsLevel4];
        foreach (var each in byLevel.ElementAtOrDefault(PreferenceManager.getCurrentLevel() - 1) ?? [])
            if (each?.Get<DoorManual>() is { } door) door.isClosedDoor = true;
    }
}

public class EpisodeLevel
{
    public int currentLevel, currentEpisode;

    public bool IsLevel(int episode, int level) => episode == currentEpisode && level == currentLevel;
}

/// <summary>Something of the house that happens in some levels only.</summary>
public class EventsInLevel : Component
{
    public List<EpisodeLevel> levels = [];
    public SceneEvent? sceneEvent;

    protected override void OnStart()
    {
        foreach (var level in levels)
            if (level.IsLevel(Constant.currentEpisode, Constant.CurrLevel)) sceneEvent?.Invoke();
    }
}

/// <summary>She comes here, and things change. Once.</summary>
public class ActionOnEnemyTrigger : Component
{
    public Collider? colliderToEnable;
    public SceneObject?[] objectToDisable = [], objectsToEnable = [];

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY) return;
        if (colliderToEnable.Exists()) colliderToEnable.Enabled = true;
        DelayedSwitch.Now(objectToDisable, false);
        DelayedSwitch.Now(objectsToEnable, true);
        if (Get<Collider>() is { } own) own.Enabled = false;
    }
}

/// <summary>Opens the dial game.</summary>
public class TriggerForMiniGame : Component
{
    public SceneObject? knob2DCanvas;

    protected override void ContactBegan(Collider other)
    {
        if (knob2DCanvas.Exists()) knob2DCanvas.Active = true;
    }
}

static class LevelEnd
{
    public static HUD? Hud => World.WithTag(Constant.TAG.HUD)?.Get<HUD>();
}
