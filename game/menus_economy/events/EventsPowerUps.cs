using static InLevel;

/// <summary>The power-up buttons of a capture-the-flag match, and what each does. All but the warp last until the match ends.</summary>
public class EventsPowerUps : Component
{
    public class PowerUpButton
    {
        public PowerUpType type;
        public Button button = null!;
        public Label countText = null!;

        /// <summary>A ring that runs down until the button can be pressed again.</summary>
        public Image cooldownFiller = null!;
    }

    /// The magnet catches flags within `Caught` metres, and pulls others nearer by `Pull` metres every tenth of a second.
    const float Caught = 0.5f,
        Pull = 1 / 3f;

    const float SprintAfterCatch = 6;

    public List<PowerUpButton> powerUpButtons = [];

    /// <summary>Seconds until a button can be pressed again.</summary>
    public float stealthDuration = 15,
        sprintDuration = 20,
        magnetDuration = 300,
        checkpointDuration = 5;

    /// <summary>The sprint's speed is the sum of the two, in metres per second.</summary>
    public float baseMoveSpeed = 5,
        sprintMultiplier = 2;

    public float magnetRadius = 10;

    [Fresh]
    public bool isInvisible,
        isSprinting,
        isMagnetActive,
        isSeeThroughRunning,
        isCheckpointUsing;

    readonly Dictionary<PowerUpType, Routine> running = [];
    readonly HashSet<Gloomhall_5.ItemCollection> drawn = [];
    PlayerVFX_SFX effects = null!;

    public void GetVFX() => effects = Player.Get<PlayerVFX_SFX>()!;

    // -- the buttons

    public void SetupGameplayButtons()
    {
        foreach (var entry in powerUpButtons)
        {
            entry.button.Object.Active = HUD.IsPowerUpSelected(entry.type) && !HUD.autoActivatedPowerUps.Contains(entry.type);
            entry.button.OnClick.RemoveAllListeners();
            entry.button.OnClick.AddListener(() => UsePowerUp(entry));
            entry.cooldownFiller.Object.Active = false;
            Offer(entry);
        }
    }

    static void Offer(PowerUpButton entry)
    {
        entry.countText.Text = $"x{PreferenceManager.GetPowerUp(entry.type)}";
        entry.button.IsUsable = HUD.CanUsePowerUp(entry.type);
    }

    public void UsePowerUp(PowerUpButton entry)
    {
        if (!entry.button.IsUsable || PreferenceManager.GetPowerUp(entry.type) <= 0)
            return;
        Spend(entry.type);
        Offer(entry);
        Run(Cooldown(entry, GetPowerUpDuration(entry.type)));
        if (entry.type == PowerUpType.Sprint)
            PreferenceManager.setNoOfSprintAbilityUsed(1);
        if (entry.type == PowerUpType.CheckpointWarp)
            Run(ActivateCheckpointWarp());
        else if (entry.type is PowerUpType.Magnet or PowerUpType.SeeThrough || !running.ContainsKey(entry.type))
            ActivateAutoPowerUp(entry.type);
    }

    public void UseAutoPowerUps()
    {
        foreach (var type in HUD.autoActivatedPowerUps)
        {
            Spend(type);
            ActivateAutoPowerUp(type);
            PreferenceManager.setNoOfTotalPowerUpsUsed(1);
            Constant.usedAnyPowerUp = true;
        }
    }

    /// <summary>Uses up one power-up. Each one counts towards the score, even if its effect is already active.</summary>
    static void Spend(PowerUpType type)
    {
        Constant.totalGadgetsUsed++;
        PreferenceManager.AddPowerUp(type, -1);
        PreferenceManager.MarkPowerUpUsed(type);
    }

    /// <summary>Starts one of the lasting effects without using up a power-up. An effect that is already active starts again.</summary>
    public void ActivateAutoPowerUp(PowerUpType type)
    {
        if (type == PowerUpType.CheckpointWarp)
            return;
        Stop(running.GetValueOrDefault(type));
        running[type] = Run(
            type switch
            {
                PowerUpType.Stealth => ActivateStealth(),
                PowerUpType.Sprint => ActivateSprint(),
                PowerUpType.Magnet => ActivateMagnet(),
                _ => SetSeeThrough(),
            }
        );
    }

    /// <summary>Restarts the effects that were active when the player was caught. The fright makes him sprint a little faster.</summary>
    public void Revive()
    {
        if (isSprinting)
            Player.SetPace(SprintAfterCatch);
        if (isMagnetActive)
            ActivateAutoPowerUp(PowerUpType.Magnet);
        if (isSeeThroughRunning)
            ActivateAutoPowerUp(PowerUpType.SeeThrough);
        if (isInvisible)
            ActivateAutoPowerUp(PowerUpType.Stealth);
    }

    public float GetPowerUpDuration(PowerUpType type) =>
        type switch
        {
            PowerUpType.Sprint => sprintDuration,
            PowerUpType.Magnet => magnetDuration,
            PowerUpType.CheckpointWarp => checkpointDuration,
            _ => stealthDuration,
        };

    static IEnumerator<Wait> Cooldown(PowerUpButton entry, float duration)
    {
        entry.button.IsUsable = false;
        entry.cooldownFiller.Object.Active = true;
        for (var elapsed = 0f; elapsed < duration; elapsed += Time.Delta)
        {
            entry.cooldownFiller.FillAmount = 1 - elapsed / duration;
            yield return Wait.NextFrame;
        }
        Offer(entry);
        // The full ring shows that another power-up is ready.
        entry.cooldownFiller.FillAmount = 1;
        entry.cooldownFiller.Object.Active = PreferenceManager.GetPowerUp(entry.type) > 0;
    }

    // -- the effects

    /// <summary>Shows an effect for the given number of seconds. If <paramref name="holdsHim"/> is true, the player can't move during that time.</summary>
    Wait Show(SceneObject? effect, float seconds, bool holdsHim)
    {
        return Wait.For(Run(Showing()));

        IEnumerator<Wait> Showing()
        {
            effect.Switch(true);
            if (holdsHim)
                Controls.Take(this, Control.Walk);
            yield return Wait.Seconds(seconds);
            effect.Switch(false);
            if (holdsHim)
                Controls.GiveBack(this);
        }
    }

    IEnumerator<Wait> ActivateStealth()
    {
        yield return Show(effects.StealthVFX, 3, holdsHim: true);
        isInvisible = true;
        Hub.mhud.invisibilityEffectImage.Switch(true);
    }

    IEnumerator<Wait> ActivateSprint()
    {
        Sound.Play(effects.StartSpeedSFX);
        yield return Show(effects.SpeedVFX, 1.5f, holdsHim: false);
        isSprinting = true;
        Player.SetPace(baseMoveSpeed + sprintMultiplier);
    }

    IEnumerator<Wait> SetSeeThrough()
    {
        isSeeThroughRunning = true;
        Hub.flagManager!.highlightEffect.Active = true;
        yield return Show(effects.seeThroughVFX, 1.5f, holdsHim: false);
    }

    IEnumerator<Wait> ActivateCheckpointWarp()
    {
        PreferenceManager.setNoOfTotalPowerUpsUsed(1);
        yield return Show(effects.CheckpointVFX, 1, holdsHim: true);
        // The warp doesn't free a player whom the teacher has caught in the meantime.
        if (!Hub.mhud.IsShown)
            yield break;
        isCheckpointUsing = true;
        Player.PutAt(Hub.checkpoint!.Position, Hub.checkpoint.Forward);
    }

    IEnumerator<Wait> ActivateMagnet()
    {
        if (!isMagnetActive)
        {
            yield return Wait.Seconds(2.5f);
            yield return Show(effects.MagnetTimeline, 2, holdsHim: true);
            Player.itemsHolder.magnetInHand.Switch(Hub.flagManager!.capturedFlags == 0);
            Player.playerModelController.SingleHandHolding(true);
            yield return Wait.Seconds(5);
        }
        isMagnetActive = true;
        effects.MagnetVFX.Active = true;
        while (true)
        {
            foreach (var flag in Hub.flagManager!.currentFlags)
                Draw(flag);
            yield return Wait.Seconds(0.1f);
        }
    }

    /// Pulls only flags in the player's own room; otherwise he could wait at his base for all of them.
    /// A flag that is already on its way follows him out of the room.
    void Draw(Gloomhall_5.ItemCollection flag)
    {
        var way = Player.Position - flag.Position;
        // Skips a flag that the player has just picked up himself, because it is already on its way to him.
        if (!flag.Object.ActiveInScene || flag.objectCollider is { Enabled: false } || way.Length() > magnetRadius)
            return;
        if (!drawn.Contains(flag) && Room.At(flag.Position) != Room.At(Player.Position))
            return;
        drawn.Add(flag);
        if (way.Length() > Caught)
        {
            flag.Position += Vector3.Normalize(way) * Pull;
            return;
        }
        Hub.inventoryManager.SelectItem(flag);
        flag.Object.Active = false;
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
    }
}
