/*
 * Adds no data to Exception, only a type that a catch can single out.
 */
namespace Zorpa;

public sealed class ExcelDataParseException(string message) : Exception(message);
