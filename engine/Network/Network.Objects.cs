using System.Numerics;
using System.Reflection;
using LiteNetLib;

namespace Engine;

/// <summary>
/// Marks an operation that other players may call.
/// They can't call anything else, and they can pass only arguments of the right types.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class RemoteAttribute : Attribute;

public enum Recipients
{
    Others,

    /// <summary>
    /// Everybody, including the sender, who gets the call back from the
    /// server, so that all players hear everything in the same order.
    /// </summary>
    AllViaServer,
}

/// What the players of a room tell each other: objects that one of them made, their poses, and calls.
public static partial class Network
{
    /// <summary>Only templates below this resource path can be made by another player.</summary>
    public const string Templates = "Networked/";

    const int MostObjectsEach = 8;

    /// The ID of a <see cref="NetworkView"/> is its owner's number times this, plus a count. The views of a scene have smaller IDs.
    const int ViewsEach = 1000;

    enum Content : byte
    {
        Make = 1,
        Pose,
        Call,
    }

    static readonly TypeCode[] argumentTypes = [TypeCode.Int32, TypeCode.Single, TypeCode.Boolean, TypeCode.String];
    static readonly Dictionary<int, NetworkView> made = [];

    /// <summary>
    /// Copies a template into the scene, here and for everybody else in the room. The copy belongs to this player and goes when he does.
    /// </summary>
    public static SceneObject Instantiate(string name, Vector3 position, float yaw)
    {
        var count = 0;
        while (made.ContainsKey(Me * ViewsEach + count))
            count++;
        var view =
            Make(Me, count, name, position, yaw)
            ?? throw new InvalidOperationException($"There is no template {Templates}{name} with a network view");
        var packet = Begin(stackalloc byte[PacketWriter.MostBytes], Recipients.Others, Content.Make);
        packet.Add((byte)count);
        packet.Add(name);
        packet.Add(position);
        packet.Add(yaw);
        Send(packet.Written);
        return view.Object;
    }

    internal static void Call(NetworkView view, string operation, Recipients recipients, object[] arguments)
    {
        var packet = Begin(stackalloc byte[PacketWriter.MostBytes], recipients, Content.Call);
        packet.Add(view.Id);
        packet.Add(operation);
        foreach (var argument in arguments)
        {
            packet.Add((byte)Convert.GetTypeCode(argument));
            if (argument is string text)
                packet.Add(text);
            else if (argument is bool isOn)
                packet.Add(isOn);
            else if (argument is float number)
                packet.Add(number);
            else
                packet.Add((int)argument);
        }
        Send(packet.Written);
    }

    internal static void SendPose(NetworkView view, PoseSync.Sample pose)
    {
        var packet = Begin(stackalloc byte[PacketWriter.MostBytes], Recipients.Others, Content.Pose);
        packet.Add(view.Id);
        packet.Add(pose.Time);
        packet.Add(pose.Position);
        packet.Add(pose.Yaw);
        Send(packet.Written, DeliveryMethod.Unreliable);
    }

    static PacketWriter Begin(Span<byte> room, Recipients recipients, Content content)
    {
        var packet = new PacketWriter(room);
        packet.Add(recipients == Recipients.Others ? Message.ToOthers : Message.ToAll);
        packet.Add(content);
        return packet;
    }

    // -- incoming packets

    static void Take(int sender, ReadOnlySpan<byte> bytes)
    {
        var packet = new PacketReader(bytes);
        var isTaken = (Content)packet.Byte() switch
        {
            Content.Make => TakeObject(sender, packet),
            Content.Pose => TakePose(sender, packet),
            Content.Call => TakeCall(sender, packet),
            _ => false,
        };
        // This message is always the same and quotes nothing of what was sent, so that another player can't fill the log.
        if (!isTaken)
            Log.Once("Another player sent something that can't be used here; it is ignored");
    }

    static bool TakeObject(int sender, PacketReader packet)
    {
        var count = packet.Byte();
        var name = packet.Text();
        var position = packet.Place();
        var yaw = packet.Angle();
        return packet.IsWhole && sender != Me && count < MostObjectsEach && Make(sender, count, name, position, yaw) != null;
    }

    static NetworkView? Make(int owner, int count, string name, Vector3 position, float yaw)
    {
        var id = owner * ViewsEach + count;
        if (made.ContainsKey(id) || !Resources.Templates.Contains(Templates + name))
            return null;
        var copy = Resources.Get<SceneObject>(Templates + name)!.Copy();
        if (copy.Get<NetworkView>() is not { } view)
            return null;
        view.Id = id;
        view.Owner = owner;
        made[id] = view;
        World.Place(copy, position, Turn.Yaw(yaw));
        Tell(NetworkNews.ObjectMade);
        return view;
    }

    static bool TakePose(int sender, PacketReader packet)
    {
        var id = packet.Int();
        var pose = new PoseSync.Sample(packet.Float(), packet.Place(), packet.Angle());
        // A pose can arrive before the message that makes its object.
        if (packet.IsWhole && made.TryGetValue(id, out var view) && view.Owner == sender && sender != Me)
            view.Get<PoseSync>()?.Arrive(pose);
        return packet.IsWhole;
    }

    static bool TakeCall(int sender, PacketReader packet)
    {
        var id = packet.Int();
        var operation = packet.Text();
        var arguments = new List<object>();
        while (packet.IsSound && !packet.Rest.IsEmpty)
        {
            var type = (TypeCode)packet.Byte();
            if (!argumentTypes.Contains(type))
                return false;
            arguments.Add(
                type switch
                {
                    TypeCode.String => packet.Text(),
                    TypeCode.Boolean => packet.Bool(),
                    TypeCode.Single => packet.Float(),
                    _ => (object)packet.Int(),
                }
            );
        }
        // An object that is only there to be copied has the same ID as its copies, but it never wakes.
        var view =
            id >= ViewsEach ? made.GetValueOrDefault(id) : World.FindAll<NetworkView>(activeOnly: false).Find(v => v.Id == id && v.IsAwake);
        // Any player may call the operations of a scene's own objects. Other objects only obey the player who made them.
        return packet.IsWhole
            && view.Exists()
            && (view.Owner == 0 || view.Owner == sender)
            && view.Object.Components.Any(receiver => Invoke(receiver, operation, arguments));
    }

    static bool Invoke(Component receiver, string operation, List<object> arguments)
    {
        var method = Array.Find(
            receiver.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public),
            m => m.Name == operation && m.IsDefined(typeof(RemoteAttribute))
        );
        if (method == null || !method.GetParameters().Select(p => p.ParameterType).SequenceEqual(arguments.Select(a => a.GetType())))
            return false;
        try
        {
            method.Invoke(receiver, [.. arguments]);
        }
        catch (TargetInvocationException e)
        {
            Log.Failure(receiver, e.InnerException!);
        }
        return true;
    }

    /// <summary>Frees the number of an object that no longer exists.</summary>
    internal static void Forget(NetworkView gone)
    {
        if (made.GetValueOrDefault(gone.Id) == gone)
            made.Remove(gone.Id);
    }

    static void RemoveObjectsOf(int player)
    {
        foreach (var view in made.Values.Where(v => v.Owner == player).ToList())
        {
            made.Remove(view.Id);
            view.Object.Destroy();
        }
    }
}
