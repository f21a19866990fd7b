using System;

namespace ZentrikFootball;

/// <summary>For checking records that are made of parallel arrays.</summary>
static class SavedArrays
{
    public static IEnumerable<Array> Of(object record) =>
        RecordField.Of(record.GetType()).Select(field => field.Info.GetValue(record)).OfType<Array>();

    public static bool HaveLength(object record, int length) => Of(record).All(array => array.Length == length);
}
