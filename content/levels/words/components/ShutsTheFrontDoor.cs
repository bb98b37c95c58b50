namespace Content.Levels;

/// <summary>When this is switched on, the front door swings shut, so that what he has painted on it hangs in its place.</summary>
sealed class ShutsTheFrontDoor : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance?.doorLockManager.At(Door.Front) is { isOpen: true } door)
            door.CloseDoor(false);
    }
}
