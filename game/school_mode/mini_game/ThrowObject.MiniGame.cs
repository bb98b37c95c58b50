using badStundent;
using static badStundent.InSchool;

/// <summary>Throwing and shooting in the mini game, where each throw or salvo uses up an item from the tray.</summary>
public partial class ThrowObject
{
    sealed record Gun(int Shots, float Speed, Func<ThrowObject, SceneObject?> Bullet, Action? Sound = null);

    // csharpier-ignore
    static readonly Dictionary<PickableTypes, Gun> guns = new()
    {
        [PickableTypes.NerfGun]     = new(5, 15, hand => hand.nerfGunBullet),
        [PickableTypes.ElectricGun] = new(1, 20, hand => hand.electricGunBullet, () => Board.PlayElectricGunShoot()),
        [PickableTypes.ShrinkGun]   = new(1, 15, hand => hand.shrinkGunBullet,   () => Board.PlayShrinkGunShoot()),
        [PickableTypes.FreezeGun]   = new(1, 15, hand => hand.nerfGunBullet),
    };

    public SceneObject? nerfGunBullet,
        electricGunBullet,
        shrinkGunBullet,
        electricGunShootVfx;

    /// <summary>The tray's slot for what is in his hand. Using it takes one item from the slot.</summary>
    [Fresh]
    public SpawnedItem? currentItem;

    bool isFiring;

    /// <summary>True while something that he has thrown or shot is in the air.</summary>
    public bool IsThrowing => isFiring || Hub.isObjectThrownByPlayer;

    Gun? HeldGun => guns.GetValueOrDefault(currentPickable);

    public void ShowItsButton()
    {
        Ui.controls.ThrowBtn(HeldGun == null);
        Ui.miniGame.shootBtn.Switch(HeldGun != null);
    }

    public void ThrowMiniGame()
    {
        if (!IsHolding)
            return;

        Spend("Bonkfest");
        var thrown = LetFly();
        thrown.Get<PickableItemMiniGame>()!.isThrownByPlayer = true;
        if (IsBossFight)
            pickableItemNew!.WasThrown();
        ThrowItem(thrown.Get<Body>()!);
    }

    public void Shoot()
    {
        if (HeldGun is not { } gun)
            return;

        Spend("Minigame");
        gun.Sound?.Invoke();
        Run(Fire(currentPickable));
    }

    // Each of these methods fires one gun without using up an item from the tray.

    public void ShootNerfGun() => Run(Fire(PickableTypes.NerfGun));

    public void ShootElectricGun() => Run(Fire(PickableTypes.ElectricGun));

    public void ShootShrinkGun() => Run(Fire(PickableTypes.ShrinkGun));

    public void ShootFreezeGun() => Run(Fire(PickableTypes.FreezeGun));

    IEnumerator<Wait> Fire(PickableTypes kind)
    {
        var gun = guns[kind];
        isFiring = true;
        Ui.miniGame.shootBtn.Switch(false);
        electricGunShootVfx.Switch(kind == PickableTypes.ElectricGun);
        for (var shot = 0; shot < gun.Shots; shot++)
        {
            var bullet = gun.Bullet(this)!.CloneAt(throwPoint);
            bullet.Get<Body>()!.Velocity = throwPoint.Forward * gun.Speed;
            bullet.Destroy(4);
            Announce(bullet);
            Board.genericAudioSource.PlayOnce(Board.vendingMachineCanThrow, 0.5f);
            yield return Wait.Seconds(0.25f);
        }
        yield return Wait.Seconds(1);
        electricGunShootVfx.Switch(false);
        EmptyHand();
    }

    /// <summary>Empties his hand, even if it holds a gun that is still firing.</summary>
    public void ResetStateMiniGame()
    {
        StopAll();
        EmptyHand();
        electricGunShootVfx.Switch(false);
        Ui.miniGame.shootBtn.Switch(false);
    }

    void Spend(string reportedAs)
    {
        Admission.Use();
        Report($"{reportedAs}:{throwablePrefab!.Get<PickableItemMiniGame>()!.nameForLog}:Throw");
        if (PrefManagerVovAvuMode.IsMiniGameTutorial)
            Ui.miniGame.EndMiniGameLesson();
        // A throw that is free anyway uses up none that he has paid for.
        if (ItemTrayHolder.instance!.usageCount > 0)
            ItemTrayHolder.instance.DepleteUse();
        else
            currentItem?.DepleteCount();
        currentItem = null;
    }
}
