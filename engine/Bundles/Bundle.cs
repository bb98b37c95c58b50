namespace Engine;

/// <summary>
/// Templates and assets by name, as they were read from a file. The file is
/// data, never code: it can only name things from the <see cref="Vocabulary"/>.
/// </summary>
/// <remarks>
/// Once checked and unpacked, a file holds the types that it uses with their fields, the
/// things that it borrows from the program (see <see cref="Library"/>), and then its entries.
/// Of each component, it holds only the fields that cloning would copy.
/// </remarks>
public sealed class Bundle(IReadOnlyList<(string Name, object Thing)> entries)
{
    /// <summary>
    /// Upper limits for an honest file: the size of the file itself, and its size in memory with everything that it creates.
    /// </summary>
    public const int MostBytes = 64_000_000,
        MostUnpacked = 256_000_000;

    internal const string Signature = "bundle 1";

    public IReadOnlyList<(string Name, object Thing)> Entries => entries;

    /// <summary>Returns the thing of this name and kind. Things of different kinds can have the same name.</summary>
    public T? Get<T>(string name)
        where T : class => entries.FirstOrDefault(entry => entry.Name == name && entry.Thing is T).Thing as T;

    /// <summary>Returns the bytes of the file. Things that the library has are stored by name only.</summary>
    /// <exception cref="NotSupportedException">Something in it is code. The message says where.</exception>
    public byte[] Write(Library library) => PackedFile.Pack(to => new BundleWriter(library).Write(to, this));

    /// <summary>Reads a whole file at once.</summary>
    /// <exception cref="InvalidDataException">The file is damaged, or names something that the program doesn't have.</exception>
    public static Bundle Read(byte[] file)
    {
        var reader = new BundleReader(file, Vocabulary.OfTheGame);
        while (reader.BorrowNext()) { }
        return reader.Read();
    }
}

/// <summary>The mark before each value that isn't a plain number or structure.</summary>
enum BundleMark : byte
{
    Nothing,

    /// The index of a thing that came earlier in the file.
    Known,
    Borrowed,

    /// A new thing: its type, then its contents.
    New,

    /// An object or a component: first the whole tree of objects that it belongs to, then the value itself.
    Tree,
}
