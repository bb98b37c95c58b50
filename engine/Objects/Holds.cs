using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What several components want of one thing at the same time, such as how fast the clock runs or whether the player stands still.
/// A hold ends when its holder gives it back, is switched off or is destroyed, so nothing stays held by something that is over.</summary>
/// <param name="changed">Called after each change. It decides what the holds come to together.</param>
public sealed class Holds<T>(Action changed) : Holds
{
    readonly List<(Component Holder, T What)> all = [];

    public ReadOnlySpan<(Component Holder, T What)> All => CollectionsMarshal.AsSpan(all);

    /// <summary>If the holder calls this again, only its last call counts.</summary>
    public void Take(Component holder, T what)
    {
        if (!holder.IsRunning)
        {
            Log.Once($"{holder} can't hold anything while it is off");
            return;
        }
        var at = IndexOf(holder);
        if (at < 0)
        {
            all.Add((holder, what));
            (holder.Holding ??= []).Add(this);
        }
        else if (EqualityComparer<T>.Default.Equals(all[at].What, what))
            return;
        else
            all[at] = (holder, what);
        changed();
    }

    /// <summary>Ends this component's hold, if it has one. Other holds still count.</summary>
    public void GiveBack(Component holder)
    {
        if (holder.Holding?.Remove(this) == true)
            Drop(holder);
    }

    internal override void Drop(Component holder)
    {
        all.RemoveAt(IndexOf(holder));
        changed();
    }

    int IndexOf(Component holder)
    {
        for (var i = 0; i < all.Count; i++)
            if (all[i].Holder == holder)
                return i;
        return -1;
    }
}

/// <summary>The holds on one thing, whatever they say about it.</summary>
public abstract class Holds
{
    internal abstract void Drop(Component holder);

    /// <summary>Ends everything that this component holds.</summary>
    internal static void EndAll(Component holder)
    {
        if (holder.Holding is not { } held)
            return;
        holder.Holding = null;
        foreach (var each in held)
            each.Drop(holder);
    }
}
