using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>Mischief with the dog that isn't needed to win a level.</summary>
public abstract class SideQuest
{
    public string sideQuestTaskDescription = "";
    public int done,
        needed = 1;

    public abstract void Show();

    public void Count()
    {
        if (done == needed)
            return;
        if (++done == needed)
            Board.Play(Board.completeTask);
        Show();
    }
}

/// <summary>The cat has to carry the dog and throw it.</summary>
public class SideQuestDogPick : SideQuest
{
    public override void Show() => Ui.tasks.UpdateSideQuestTaskText(done, needed);
}

/// <summary>The cat has to throw things at the dog.</summary>
public class SideQuestDogAnnoy : SideQuest
{
    public override void Show() => Ui.tasks.UpdateSideQuestTaskText2(done, needed);
}
