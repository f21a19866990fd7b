namespace ZentrikFootball.Workbench;

static class Implementations
{
    /// <summary>One object of every class in this program that implements an interface.</summary>
    public static IEnumerable<T> Of<T>() => typeof(T).Assembly.GetTypes()
        .Where(static type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(T)))
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
