/// <summary>A thing in the house that is hidden in one level of each episode, because the level brings its own.</summary>
public abstract class LevelHider(int level) : Component
{
    protected override void OnStart()
    {
        if (Constant.CurrLevel == level)
            Object.Active = false;
    }
}

public class DisableWindow() : LevelHider(3);

public class DisableCloset() : LevelHider(6);

public class DisableDoorMat() : LevelHider(8);

public class DisablePicture() : LevelHider(9);

public class DisableFreezer() : LevelHider(10);
